import type { ArticleEntry, ArticleRecord } from '../client/core/records.ts'
import type { Texts } from '../player/core/game-info.ts'
import type { Visit } from './chart.ts'
import { now } from './days.ts'
import { pictureOf } from './pictures.ts'
import { Refusal, texts } from './texts.ts'

interface Row {
  aid: number
  /** The theme on the page of articles. Articles without a theme aren't listed there: only other pages open them. */
  category?: number
  daysAgo: number
  /** The name of an emoji. Without one the client shows its own picture for articles. */
  figure?: string
  title: Texts
  /** HTML */
  content: Texts
}

const [basics, treatment, glasses, care, research, cases] = [6, 7, 8, 19, 20, 21]

/** Newest first within each `category`. */
const articles: Row[] = [
  {
    aid: 924,
    daysAgo: 60,
    title: texts('金蛋说明', 'About golden eggs'),
    content: texts(
      `<p><b>怎样获得金蛋</b></p>
       <ul><li>当天的训练全部完成，得5个金蛋。</li><li>每周三翻倍，连续训练的第7天也翻倍。</li>
       <li>连续训练7天以上，每次训练后还可以砸金蛋。</li></ul>
       <p><b>怎样使用金蛋</b></p>
       <p>在“金蛋兑换”里挑选喜欢的礼物，填好收货地址，我们就会寄出。金蛋长期有效，不能兑换现金。</p>`,
      `<p><b>How to earn them</b></p>
       <ul><li>Finishing all sessions of a day earns 5.</li>
       <li>Wednesdays count twice, and so does the seventh day in a row.</li>
       <li>From seven days in a row on, there is an egg to break after each session.</li></ul>
       <p><b>How to spend them</b></p>
       <p>Choose a present in the Golden Egg Exchange and say where it goes: we send it. Golden eggs don’t expire, and can’t be changed into money.</p>`,
    ),
  },

  {
    aid: 108,
    category: basics,
    daysAgo: 3,
    figure: 'eye',
    title: texts('什么是弱视？', 'What is amblyopia?'),
    content: texts(
      `<p>弱视不是眼睛“坏了”，而是<b>大脑没有学会好好使用这只眼睛</b>。眼睛本身检查不出病变，戴上合适的眼镜也看不清楚。</p>
       <p>每100个孩子里大约有2到3个弱视。发现得早，多数孩子可以恢复到正常视力。</p>`,
      `<p>In amblyopia the eye itself isn’t ill: <b>the brain hasn’t learnt to use it well</b>. Even the right glasses don’t make its picture sharp.</p>
       <p>About 2 or 3 of 100 children have it. Found early, most of them come to see normally.</p>`,
    ),
  },
  {
    aid: 107,
    category: basics,
    daysAgo: 8,
    figure: 'magnifying-glass-tilted-left',
    title: texts('五个小动作，提示孩子可能弱视', 'Five small signs that a child may have amblyopia'),
    content: texts(
      `<ol><li>看东西时歪头、眯眼。</li><li>看电视总要走到跟前。</li><li>遮住一只眼睛就哭闹、躲开。</li>
       <li>走路容易绊倒，接不住球。</li><li>画画、串珠子时总是对不准。</li></ol>
       <p>有其中一两条，就值得带孩子查一次视力。很多弱视的孩子<b>没有任何表现</b>，所以每个孩子在3岁时都应该检查。</p>`,
      `<ol><li>Tilting the head, or screwing up the eyes.</li><li>Going right up to the television.</li>
       <li>Crying or turning away when one eye is covered.</li><li>Stumbling, and missing the ball.</li>
       <li>Aiming badly when drawing or threading beads.</li></ol>
       <p>One or two of them are reason enough for an eye test. Many children with amblyopia <b>show nothing at all</b>: every child should have a test at the age of three.</p>`,
    ),
  },
  {
    aid: 106,
    category: basics,
    daysAgo: 15,
    figure: 'brain',
    title: texts('弱视和近视有什么不同？', 'Amblyopia and short-sightedness: what is the difference?'),
    content: texts(
      `<p>近视的孩子看远处不清楚，<b>戴上眼镜就清楚了</b>。弱视的孩子戴上眼镜也不够清楚，还需要训练。</p>
       <p>两者可以同时存在。所以先验光配镜，再看戴镜后的视力，是诊断的第一步。</p>`,
      `<p>A short-sighted child sees distant things blurred, <b>and sharp with glasses</b>. With amblyopia glasses aren’t enough: the eye needs training, too.</p>
       <p>A child can have both. So the first step is always a pair of fitting glasses, and then a test with them on.</p>`,
    ),
  },
  {
    aid: 105,
    category: basics,
    daysAgo: 24,
    figure: 'thinking-face',
    title: texts('为什么会得弱视？', 'Where does amblyopia come from?'),
    content: texts(
      `<p>常见的原因有三个：</p><ul><li>两只眼睛度数相差大，大脑只用看得清的那只。</li><li>斜视，大脑为了避免重影，关掉了偏斜的那只眼睛。</li>
       <li>先天性白内障、上眼皮下垂等挡住了光线。</li></ul><p>不是因为看电视太多，也不是家长的错。</p>`,
      `<p>There are three common reasons:</p><ul><li>One eye needs a much stronger lens than the other, and the brain uses the sharper one.</li>
       <li>A squint: to avoid seeing double, the brain switches the turned eye off.</li><li>Something keeps the light out, such as a cataract from birth or a drooping lid.</li></ul>
       <p>It doesn’t come from television, and it’s nobody’s fault.</p>`,
    ),
  },
  {
    aid: 104,
    category: basics,
    daysAgo: 33,
    figure: 'hourglass-not-done',
    title: texts('几岁治疗最好？', 'What is the best age for treatment?'),
    content: texts(
      `<p>3到6岁效果最好，大脑学得最快。7岁以后需要更多时间，但仍然值得治疗。</p><p>最重要的不是年龄，而是<b>从今天开始，每天坚持</b>。</p>`,
      `<p>Between three and six, when the brain learns fastest. After seven it takes longer, and is still worth it.</p>
       <p>What matters more than age: <b>begin today, and keep at it</b>.</p>`,
    ),
  },
  {
    aid: 103,
    category: basics,
    daysAgo: 41,
    title: texts('弱视会自己好吗？', 'Does amblyopia go away by itself?'),
    content: texts(
      '<p>不会。没有治疗，大脑会越来越依赖好的那只眼睛。长大以后再治疗要困难得多。</p>',
      '<p>No. Without treatment the brain relies more and more on the better eye, and later it’s much harder to change that.</p>',
    ),
  },
  {
    aid: 102,
    category: basics,
    daysAgo: 52,
    figure: 'children-crossing',
    title: texts(
      '只有一只眼睛看得清，生活中要注意什么？',
      'Seeing well with one eye only: what to watch out for in everyday life',
    ),
    content: texts(
      `<p>一只眼睛不容易判断远近。下楼梯、过马路时请牵着孩子的手；运动时戴上护目镜，保护好的那只眼睛。</p>
       <p>上课请老师把座位安排在前排中间。</p>`,
      `<p>Distances are hard to judge with one eye. Hold your child’s hand on stairs and at crossings, and let goggles protect the good eye at sports.</p>
       <p>At school a seat in the middle of the front row helps.</p>`,
    ),
  },
  {
    aid: 101,
    category: basics,
    daysAgo: 66,
    figure: 'family-man-woman-girl-boy',
    title: texts('弱视会遗传吗？', 'Does amblyopia run in families?'),
    content: texts(
      '<p>弱视本身不直接遗传，但引起它的斜视和远视常在家里出现。父母或哥哥姐姐有弱视的，请在孩子1岁左右就去检查。</p>',
      '<p>Not directly, but squints and long-sightedness, which lead to it, often do. If a parent or an older child has it, have the eyes of the younger ones examined at the age of about one.</p>',
    ),
  },

  {
    aid: 203,
    category: treatment,
    daysAgo: 6,
    figure: 'bullseye',
    title: texts('治疗三步走：配镜、遮盖、训练', 'Three steps: glasses, patch, training'),
    content: texts(
      `<ol><li><b>配镜</b>：让画面先清楚，每天从早戴到晚。</li><li><b>遮盖</b>：按医生说的时间遮住好的眼睛，让弱的眼睛工作。</li>
       <li><b>训练</b>：每天15分钟、两次，让弱的眼睛学会看细小的东西，再学会和另一只眼睛合作。</li></ol>`,
      `<ol><li><b>Glasses</b> make the picture sharp. They are worn from morning to night.</li>
       <li><b>A patch</b> over the good eye, for as long as the doctor says, makes the weak one work.</li>
       <li><b>Training</b>, 15 minutes twice a day, teaches it to see small things, and then to work with the other eye.</li></ol>`,
    ),
  },
  {
    aid: 202,
    category: treatment,
    daysAgo: 19,
    figure: 'pirate-flag',
    title: texts('让孩子喜欢上眼贴的四个办法', 'Four ways to make friends with an eye patch'),
    content: texts(
      `<ul><li>让孩子自己挑图案，或者在上面画画。</li><li>给喜欢的玩偶也贴一个。</li><li>贴着眼贴做有趣的事：拼图、画画、玩训练游戏。</li>
       <li>用日历记录，每天贴一颗小星星。</li></ul>`,
      `<ul><li>Let your child choose or paint it.</li><li>The favourite toy gets one, too.</li>
       <li>Do something nice with it on: a jigsaw, a drawing, the training games.</li><li>Put a little star into the calendar each day.</li></ul>`,
    ),
  },
  {
    aid: 201,
    category: treatment,
    daysAgo: 37,
    figure: 'repeat-button',
    title: texts('视力正常了，为什么还要继续训练？', 'Why go on training when the eyesight is normal?'),
    content: texts(
      '<p>大约四分之一的孩子在停止治疗后视力会回落。所以医生会慢慢减少训练，再观察一年左右。请按时复查，不要自己停。</p>',
      '<p>With about one child in four, eyesight falls again when treatment ends. So the doctor reduces it step by step and keeps watching for about a year. Come to the check-ups, and don’t stop on your own.</p>',
    ),
  },

  {
    aid: 303,
    category: care,
    daysAgo: 4,
    figure: 'sun-with-face',
    title: texts('每天户外两小时', 'Two hours outside, every day'),
    content: texts(
      '<p>白天的光线能帮助孩子预防近视。不一定要运动，在户外吃点心、讲故事也算。阴天和树荫下同样有效。</p>',
      '<p>Daylight helps to prevent short-sightedness. It needn’t be sports: a snack or a story outside counts, too, under clouds and trees as well.</p>',
    ),
  },
  {
    aid: 302,
    category: care,
    daysAgo: 17,
    figure: 'bar-chart',
    title: texts('孩子视力多少才算正常？', 'How well should a child see?'),
    content: texts(
      `<p>视力是慢慢发育的：</p><ul><li>3到5岁：不低于0.5</li><li>6岁以上：不低于0.7</li></ul>
       <p>两只眼睛的视力<b>相差两行或更多</b>，即使都在正常范围，也要请医生看一看。</p>`,
      `<p>Eyesight grows with the child:</p><ul><li>from three to five: at least 0.5</li><li>from six on: at least 0.7</li></ul>
       <p>If the eyes <b>differ by two lines or more</b>, see a doctor even when both are in that range.</p>`,
    ),
  },
  {
    aid: 301,
    category: care,
    daysAgo: 45,
    figure: 'open-book',
    title: texts('读书写字的好习惯', 'Good habits for reading and writing'),
    content: texts(
      '<p>记住三个“一”：眼睛离书本<b>一尺</b>，胸口离桌子<b>一拳</b>，手指离笔尖<b>一寸</b>。台灯放在不写字的那只手一侧。</p>',
      '<p>The book is a forearm’s length from the eyes, the chest a fist from the desk, the fingers an inch from the tip of the pen. The lamp stands on the side of the other hand.</p>',
    ),
  },

  {
    aid: 403,
    category: glasses,
    daysAgo: 11,
    figure: 'droplet',
    title: texts('散瞳对孩子的眼睛有害吗？', 'Do the eye drops before a test do any harm?'),
    content: texts(
      `<p>没有害处。散瞳药让眼睛里的肌肉放松，这样才能量出真实的度数。</p><p>之后一段时间会怕光、看近处模糊：短效的几个小时，长效的两到三周。出门戴帽子或太阳镜就好。</p>`,
      `<p>No. They relax the muscles in the eye, so that its true strength can be measured.</p>
       <p>For a while light dazzles and near things are blurred: some hours with short-acting drops, two to three weeks with long-acting ones. A hat or sunglasses help.</p>`,
    ),
  },
  {
    aid: 402,
    category: glasses,
    daysAgo: 28,
    figure: 'glasses',
    title: texts('给孩子挑一副好戴的眼镜', 'Glasses that children like to wear'),
    content: texts(
      '<p>镜框要轻，鼻托不滑，镜片中心对准瞳孔。选不易碎的树脂镜片。孩子自己喜欢的颜色，才会天天戴。</p>',
      '<p>A light frame that doesn’t slip, lenses centred on the pupils and made of a plastic that doesn’t splinter. And the colour that the child likes: those get worn.</p>',
    ),
  },
  {
    aid: 401,
    category: glasses,
    daysAgo: 57,
    figure: 'spiral-calendar',
    title: texts('多久验一次光？', 'How often should glasses be checked?'),
    content: texts(
      '<p>弱视的孩子每半年一次。孩子长得快，眼睛也在变。镜片有划痕或者镜框歪了，请随时来调整。</p>',
      '<p>Every six months for children with amblyopia: they grow, and so do their eyes. With scratched lenses or a bent frame, come at any time.</p>',
    ),
  },

  {
    aid: 502,
    category: research,
    daysAgo: 13,
    figure: 'microscope',
    title: texts('每天遮盖2小时，够吗？', 'Are two hours of patching a day enough?'),
    content: texts(
      '<p>研究者把中度弱视的孩子分成两组，一组每天遮盖2小时，一组6小时。四个月后，<b>两组的进步差不多</b>。重度弱视仍需要更长的时间，请按您的处方来做。</p>',
      '<p>Researchers compared children with moderate amblyopia who wore a patch for two or for six hours a day. After four months <b>both groups had improved about equally</b>. Severe amblyopia still needs longer: do what your prescription says.</p>',
    ),
  },
  {
    aid: 501,
    category: research,
    daysAgo: 39,
    figure: 'video-game',
    title: texts('两只眼睛一起玩游戏', 'Games for both eyes at once'),
    content: texts(
      '<p>通过红蓝眼镜，两只眼睛看到游戏的不同部分，必须合作才能赢。多项研究发现，这样的训练能提高弱视眼的视力，而且孩子更愿意坚持。哪些孩子最受益，还在继续研究。</p>',
      '<p>Through red and blue glasses each eye sees a different part of a game, and they can only win together. Several studies found that this improves the weak eye, and that children keep at it more willingly. Which children gain most is still being studied.</p>',
    ),
  },

  {
    aid: 602,
    category: cases,
    daysAgo: 9,
    figure: 'soccer-ball',
    title: texts('乐乐终于接住了球', 'Lele catches the ball'),
    content: texts(
      `<p>乐乐5岁，右眼视力0.3，总是接不住球。配镜后，他每天遮盖2小时，训练两次。</p>
       <p>三个月后，右眼0.5；九个月后，0.8。现在他是幼儿园足球队的守门员。（文中为化名）</p>`,
      `<p>Lele is five and used to miss every ball: the vision of his right eye was 0.3. He got glasses, wore a patch for two hours a day and trained twice.</p>
       <p>After three months it was 0.5, after nine 0.8. Now he is the goalkeeper of his kindergarten team. (The name has been changed.)</p>`,
    ),
  },
  {
    aid: 601,
    category: cases,
    daysAgo: 48,
    figure: 'artist-palette',
    title: texts('10岁开始，也来得及', 'Beginning at ten'),
    content: texts(
      `<p>小雅10岁体检时才发现左眼弱视，视力0.4。妈妈很担心太晚了。</p>
       <p>小雅把训练排在晚饭前，一年里只漏了11天。现在左眼0.7，画画时再也不用歪着头了。（文中为化名）</p>`,
      `<p>Xiaoya’s left eye was found to be weak when she was ten: its vision was 0.4. Her mother feared that it was too late.</p>
       <p>She trained before supper and missed only 11 days in a year. Now it has 0.7, and she no longer tilts her head when she paints. (The name has been changed.)</p>`,
    ),
  },
]

const perPage = 6
const timeOf = ({ daysAgo }: Row) => now() - daysAgo * 86_400

export function articleList({ fields, language }: Visit) {
  const page = Number(fields.page)
  const rows = articles.filter(({ category }) => category === Number(fields.category))
  const content = rows.slice((page - 1) * perPage, page * perPage).map(
    (row): ArticleEntry => ({
      aid: String(row.aid),
      title: row.title[language],
      image: row.figure ? pictureOf(row.figure) : '',
      addtime: timeOf(row),
    }),
  )
  return { total: rows.length, content }
}

export function article({ fields, language }: Visit): ArticleRecord {
  const row = articles.find(({ aid }) => aid === Number(fields.aid))
  if (!row) throw new Refusal(texts('文章不存在', 'There is no such article'))
  return { title: row.title[language], content: row.content[language], addtime: timeOf(row) }
}
