import type { Question } from '../client/core/records.ts'
import type { Texts } from '../player/core/game-info.ts'
import type { Visit } from './chart.ts'
import { now } from './days.ts'
import { pictureOf } from './pictures.ts'
import { texts } from './texts.ts'

interface Answered {
  groupid: number
  question: Texts
  /** HTML */
  answer: Texts
}

const [usage, glasses, squint, amblyopia, tired] = [1, 2, 3, 4, 5]

/** What patients ask most, the most frequent first. */
const answered: Answered[] = [
  {
    groupid: usage,
    question: texts('每天要训练多久？', 'How long do we train each day?'),
    answer: texts(
      '<p>每天<b>两次，每次15分钟</b>，中间至少休息10分钟。坚持每天做，比偶尔多做更有效。</p>',
      '<p><b>Twice a day, 15 minutes each</b>, with a rest of at least 10 minutes in between. A little every day does more than a lot now and then.</p>',
    ),
  },
  {
    groupid: usage,
    question: texts('不知道怎么玩，或者想换一个游戏，怎么办？', 'How do we find the rules, or another game?'),
    answer: texts(
      '<p>训练时按一下<b>鼠标右键</b>，画面就会停住。在<b>“操作说明”</b>里看玩法，在<b>“更换项目”</b>里换一个游戏，然后点“确定”。</p>',
      '<p>Press the <b>right mouse button</b> while you train: the picture stands still. <b>“Instructions”</b> has the rules, <b>“Change item”</b> your other games. Then press “Confirm”.</p>',
    ),
  },
  {
    groupid: glasses,
    question: texts('红蓝眼镜哪只眼睛戴红色？', 'Which eye looks through the red lens?'),
    answer: texts(
      `<p><b>右眼戴红色，左眼戴蓝色。</b>检查一下：闭上右眼，看到的应该是蓝色。戴反了，两只眼睛会看到对方的画面，训练就没有效果。</p>
       <p>普通的3D眼镜红色在左眼。请把它<b>上下颠倒</b>过来戴，两个镜片就换了位置。</p>`,
      `<p><b>The right eye. Blue is for the left.</b> To check, close the right eye: everything looks blue. The other way round each eye would see what is meant for the other, and the training would not help.</p>
       <p>Ordinary 3-D glasses have red on the left. Wear them <b>upside down</b>, and the lenses change places.</p>`,
    ),
  },
  {
    groupid: usage,
    question: texts('训练到一半断网或断电了，成绩会丢吗？', 'The connection or the power failed. Is the score lost?'),
    answer: texts(
      '<p>不会。成绩先保存在您的电脑上，联网后自动上传。</p><p>没做完的训练，当天重新登录后点<b>“继续上次训练”</b>就可以接着做。</p>',
      '<p>No. It is kept on your computer and sent once you are online again.</p><p>A session that was cut short can be finished on the same day: log in and press <b>“Continue training”</b>.</p>',
    ),
  },
  {
    groupid: amblyopia,
    question: texts('弱视训练多久能看到进步？', 'When will we see progress?'),
    answer: texts(
      '<p>每个孩子不一样，多数在坚持训练一到三个月后，复查时能看到变化。</p><p>在<b>“进步曲线”</b>里可以看到每次的得分和每次复查的视力。</p>',
      '<p>That differs from child to child. Most show a change at the check-up after one to three months of regular training.</p><p><b>“Curve”</b> shows the score of each session and the eyesight of each check-up.</p>',
    ),
  },
  {
    groupid: glasses,
    question: texts('孩子本来就戴眼镜，训练时要摘下来吗？', 'Should my child take off the usual glasses for training?'),
    answer: texts(
      '<p>不要摘。请把训练眼镜戴在<b>平时的眼镜外面</b>。看不清楚的画面训练不了视力。</p>',
      '<p>No. The training glasses go <b>over the usual ones</b>: a blurred picture trains nothing.</p>',
    ),
  },
  {
    groupid: usage,
    question: texts('金蛋怎样获得？', 'How do we earn golden eggs?'),
    answer: texts(
      '<ul><li>当天的训练全部完成，得5个金蛋。</li><li>每周三翻倍，连续训练的第7天也翻倍。</li><li>连续训练7天以上，每次训练后还可以砸金蛋。</li></ul>',
      '<ul><li>Finishing all sessions of a day earns 5.</li><li>Wednesdays count twice, and so does the seventh day in a row.</li><li>From seven days in a row on, there is an egg to break after each session.</li></ul>',
    ),
  },
  {
    groupid: amblyopia,
    question: texts('遮盖眼睛时，孩子总想偷看怎么办？', 'My child keeps peeping past the eye patch'),
    answer: texts(
      '<p>请使用贴在皮肤上的眼贴，戴眼镜的孩子不要只遮镜片。可以让孩子自己挑图案，并和孩子约定：训练完成就贴一颗小星星。</p>',
      '<p>Use a patch that sticks to the skin, not one on the lens. Let your child choose its pattern, and agree on a little star for each session done.</p>',
    ),
  },
  {
    groupid: squint,
    question: texts('斜视可以只靠训练治好吗？', 'Can a squint be cured by training alone?'),
    answer: texts(
      '<p>要看类型。部分间歇性斜视可以通过训练加强双眼的配合；斜视度数大、稳定的，往往需要手术，训练用来巩固效果。请由医生检查后决定。</p>',
      '<p>It depends on its kind. With some squints that come and go, training helps both eyes to work together. Large and constant ones often need surgery, and training makes the result last. Your doctor decides after an examination.</p>',
    ),
  },
  {
    groupid: tired,
    question: texts('训练后眼睛有点酸，正常吗？', 'The eyes feel a little sore after training. Is that normal?'),
    answer: texts(
      '<p>刚开始的几天有一点酸，像运动后的肌肉一样，休息十来分钟就会好。</p><p>如果出现<b>头晕、恶心、眼睛疼痛或一直有重影</b>，请停止训练并联系医生。</p><p>要马上停下来，就关闭窗口：同时按键盘上的Alt和F4（苹果电脑按⌘和Q）。没练完的，当天可以接着练。</p>',
      '<p>In the first days, yes: like a muscle after sports. A rest of ten minutes helps.</p><p>If you have <b>dizziness, nausea, eye pain or lasting double vision</b>, stop training and call your doctor.</p><p>To stop at once, close the window: press Alt and F4 together (on a Mac ⌘ and Q). You can do the rest later that day.</p>',
    ),
  },
  {
    groupid: glasses,
    question: texts('红蓝眼镜刮花或褪色了还能用吗？', 'Can we still use scratched or faded red and blue glasses?'),
    answer: texts(
      '<p>请更换。褪色的镜片挡不住另一只眼睛的画面。到诊所可以免费换新的。</p>',
      '<p>Please replace them: faded lenses let the other eye’s picture through. The clinic does so free of charge.</p>',
    ),
  },
  {
    groupid: squint,
    question: texts(
      '孩子看东西总歪着头，和斜视有关吗？',
      'My child tilts the head to look at things. Is that a squint?',
    ),
    answer: texts(
      '<p>有可能。歪头有时是为了避开重影，也可能和颈部肌肉或散光有关。请尽早带孩子检查，平时可以拍几张照片给医生看。</p>',
      '<p>It may be. Some children tilt their head to avoid double vision; neck muscles or astigmatism are other reasons. Have it examined soon, and bring a few photos from everyday life.</p>',
    ),
  },
  {
    groupid: amblyopia,
    question: texts('孩子已经10岁了，现在治疗还来得及吗？', 'My child is already 10. Is it too late?'),
    answer: texts(
      '<p>越早越好，但10岁仍有机会提高，很多大孩子通过配镜、遮盖和训练看得更清楚了。请先做一次完整的检查。</p>',
      '<p>The earlier the better, but at 10 there is still room to improve: many older children see better after glasses, patching and training. Start with a full examination.</p>',
    ),
  },
  {
    groupid: usage,
    question: texts('可以换一台电脑训练吗？', 'Can we train on another computer?'),
    answer: texts(
      '<p>可以。用同一个帐号登录，处方和成绩都在。请选择15英寸以上的屏幕，手机屏幕太小，不适合训练。</p>',
      '<p>Yes. Log in with the same account: prescription and scores are there. Choose a screen of 15 inches or more; that of a phone is too small.</p>',
    ),
  },
  {
    groupid: tired,
    question: texts('长时间看屏幕，怎样缓解视疲劳？', 'What helps against eyes that are tired from screens?'),
    answer: texts(
      '<p>记住<b>三个20</b>：每看20分钟，抬头看6米（20英尺）以外的地方20秒。多眨眼，屏幕略低于视线，每天到户外走走。</p>',
      '<p>Remember <b>three times 20</b>: every 20 minutes look at something 20 feet (6 metres) away for 20 seconds. Blink often, keep the screen a little below your eyes, and go outside every day.</p>',
    ),
  },
  {
    groupid: squint,
    question: texts('斜视手术后还要训练吗？', 'Do we go on training after squint surgery?'),
    answer: texts(
      '<p>多数需要。手术让眼睛的位置变正，训练帮助两只眼睛重新一起看东西。什么时候开始，请听手术医生的安排。</p>',
      '<p>Mostly yes. Surgery straightens the eyes, training helps them to see together again. Your surgeon says when to begin.</p>',
    ),
  },
  {
    groupid: usage,
    question: texts('字太小，看不清楚怎么办？', 'The writing is too small for me'),
    answer: texts(
      '<p>请打开“控制面板”，开启最下面的<b>“关怀模式”</b>，文字和按钮都会变大，颜色也更清楚。</p>',
      '<p>Open “Settings” and switch on <b>“Easy Mode”</b>, the last line: text and buttons get larger, and colours stronger.</p>',
    ),
  },
  {
    groupid: glasses,
    question: texts('偏振光眼镜和红蓝眼镜有什么不同？', 'How do polarising glasses differ from red and blue ones?'),
    answer: texts(
      '<p>两种眼镜都是让两只眼睛看到不同的画面。红蓝眼镜适合所有屏幕；偏振光眼镜颜色更自然，但需要专用的屏幕。在“控制面板”的“3D模式”里选择您用的那一种。</p>',
      '<p>Both show each eye its own picture. Red and blue ones work with any screen; polarising ones keep the colours natural but need a special screen. Choose yours in “Settings”, under “3D mode”.</p>',
    ),
  },
  {
    groupid: tired,
    question: texts('成年人视疲劳也可以训练吗？', 'Is the training for adults with tired eyes, too?'),
    answer: texts(
      '<p>可以。医生会按检查结果开出适合的训练，通常是练习两眼的配合和聚焦。</p>',
      '<p>Yes. The doctor prescribes what fits the examination, mostly exercises that help the eyes to focus and to work together.</p>',
    ),
  },
]

/** A page of the answered questions that contain `q`, from one group, or from all if `groupid` is 0. */
export function findQuestions({ fields, language }: Visit) {
  const [group, page, count] = [Number(fields.groupid ?? 0), Number(fields.page ?? 1), Number(fields.count)]
  const word = String(fields.q ?? '').toLowerCase()
  const found = answered
    .filter(({ groupid }) => !group || groupid === group)
    .map(({ question, answer }) => ({ question: question[language], answer: answer[language] }))
    .filter(({ question, answer }) => (question + answer.replace(/<[^>]+>/g, '')).toLowerCase().includes(word))
  return { total: found.length, content: found.slice((page - 1) * count, page * count) }
}

/** Customer service takes this many seconds to reply. */
const REPLY = 180

const reply = texts(
  '<p>您好，谢谢您的提问！我们已转给您的负责医生，下次复查时会为您详细解答。着急的话，请拨打客服电话。</p>',
  '<p>Hello, and thank you for asking! Your doctor has your question and will talk it through with you at the next check-up. If it’s urgent, please call our hotline.</p>',
)

/** Questions from before the demonstration began, by the patient's `username`. `content` and `answer` are HTML. */
const askedBefore: Record<string, { question: Texts; content: Texts; answer?: Texts }[]> = {
  demo: [
    {
      question: texts('眼贴用完了怎么买？', 'Where can I buy patches?'),
      content: texts(
        '<p>眼贴用完了怎么买？要和以前一样的大小。</p>',
        '<p>Where can I buy patches? They should have the same size as before.</p>',
      ),
    },
    {
      question: texts('眼镜的镜片松动了', 'A lens is loose'),
      content: texts(
        `<p>眼镜的镜片松动了，还能戴着训练吗？</p><p><img src="${pictureOf('glasses')}"></p>`,
        `<p>A lens is loose. Can we train with these glasses?</p><p><img src="${pictureOf('glasses')}"></p>`,
      ),
      answer: texts(
        '<p>可以戴。请下次来诊所时带上，我们免费帮您拧紧。</p>',
        '<p>You can. Bring them along next time: we tighten the lens free of charge.</p>',
      ),
    },
  ],
}

export function ask({ chart, fields }: Visit) {
  chart.questions = [
    ...(chart.questions ?? []),
    { time: now(), title: String(fields.title), content: String(fields.content) },
  ]
}

/** The patient's own questions, newest first. */
export function ownQuestions({ patient, chart, language }: Visit): { content: Partial<Question>[] } {
  const asked = (chart.questions ?? []).map(({ time, title, content }) => ({
    question: title,
    content,
    answer: now() - time < REPLY ? '' : reply[language],
  }))
  const before = (askedBefore[patient.username] ?? []).map(({ question, content, answer }) => ({
    question: question[language],
    content: content[language],
    answer: answer?.[language],
  }))
  return { content: [...asked.reverse(), ...before] }
}
