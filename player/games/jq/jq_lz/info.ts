import { chineseOf } from '../../../core/assets.ts'
import type { GameInfo } from '../../../core/game-info.ts'

export default {
  name: { cn: '彩蛋长龙', tw: '彩蛋長龍', en: 'Egg parade' },
  help: {
    cn: '<p>一队彩蛋沿着小路往前滚。用<b>鼠标（或手指）左右移动</b>下面的弹弓，<b>点击</b>就把蛋直直地往上射进队伍里。</p><p><b>三个或更多同样的蛋</b>挨在一起就会消失。在第一个蛋滚到左下角的窝之前让它们全部消失，即可升级。小心两朵大紫花，它们会吃掉射出去的蛋。</p>',
    tw: '<p>一隊彩蛋沿著小路往前滾。用<b>滑鼠（或手指）左右移動</b>下面的彈弓，<b>點擊</b>就把蛋直直地往上射進隊伍裡。</p><p><b>三個或更多同樣的蛋</b>挨在一起就會消失。在第一個蛋滾到左下角的窩之前讓它們全部消失，即可升級。小心兩朵大紫花，它們會吃掉射出去的蛋。</p>',
    en: '<p>Eggs roll along a winding path. Move the catapult at the bottom <b>with your mouse (or finger)</b>, and <b>click</b> to shoot an egg straight up into their row.</p><p><b>Three or more matching eggs</b> side by side disappear. Clear them all before the first one reaches the nest at the lower left to get to the next level. Mind the two large purple flowers: they swallow your eggs.</p>',
  },
  report: { gid: '81', right: 0, remain: 0 },
  assets(files, { game_lang, game_ratio }) {
    files.data('jq_lz_coords', 'jq_lz/jq_lz.json')
    files.image('jq_lz_bg', `jq_lz/jq_lz_bg_${game_ratio}.jpg`)
    files.image('jq_lz_grade', `jq_lz/jq_lz_grade_${chineseOf(game_lang)}.png`)
    files.image('jq_lz_emitter')
    files.sheet('jq_lz_circle', 'jq_lz/jq_lz_circle.png', 191, 191, 12)
    files.sheet('jq_lz_balls', 'jq_lz/jq_lz_balls.png', 69, 86, 4)
    for (const name of ['right', 'wrong']) files.sound(`jq_lz_${name}`)
  },
} satisfies GameInfo
