import { chineseOf } from '../../../core/assets.ts'
import type { GameInfo } from '../../../core/game-info.ts'

export default {
  name: { cn: '圆圈数字', tw: '圓圈數字', en: 'Circle numbers' },
  help: {
    cn: '<p>许多写着数字的圆圈叠在一起。请从 1 开始，<b>由小到大</b>依次点击。点对的圆圈会消失，下一个数字总是完整可见。</p><p>在时间用完之前全部点完即可升级；点错一个，本轮结束。</p>',
    tw: '<p>許多寫著數字的圓圈疊在一起。請從 1 開始，<b>由小到大</b>依次點擊。點對的圓圈會消失，下一個數字總是完整可見。</p><p>在時間用完之前全部點完即可升級；點錯一個，本輪結束。</p>',
    en: '<p>Circles with numbers lie over each other. Click them <b>in order, starting with 1</b>. Each one that is right goes away, and the next number is never covered.</p><p>Clear them all before time runs out to reach the next level. One wrong circle ends the round.</p>',
  },
  report: { gid: '107', right: 0, wrong: 0, target: 0 },
  assets(files, { game_lang, game_ratio }) {
    files.image('jq_dsz_bg')
    files.image('jq_dsz_stage', `jq_dsz/jq_dsz_stage_${game_ratio}.jpg`)
    files.sheet('jq_dsz_circle', 'jq_dsz/jq_dsz_circle.png', 302, 302, 3)
    files.sheet('jq_dsz_circleBg', 'jq_dsz/jq_dsz_circleBg.png', 307, 306, 4)
    files.sheet('jq_dsz_plane', 'jq_dsz/jq_dsz_plane.png', 340, 110, 140)
    files.image('jq_dsz_top', `jq_dsz/jq_dsz_top_${chineseOf(game_lang)}.png`)
    files.sound('jq_dsz_correct')
  },
} satisfies GameInfo
