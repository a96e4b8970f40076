import { chineseOf } from '../../../core/assets.ts'
import type { GameInfo } from '../../../core/game-info.ts'

export default {
  name: { cn: '太空打靶', tw: '太空打靶', en: 'Space targets' },
  help: {
    cn: '<p>带数字的飞行物在太空中飞来飞去，碰到边就转弯。请从 1 开始，<b>由小到大</b>依次点击它们。</p><p>在 60 秒内全部击中即可升级；点错了没关系，继续找下一个数字。</p>',
    tw: '<p>帶數字的飛行物在太空中飛來飛去，碰到邊就轉彎。請從 1 開始，<b>由小到大</b>依次點擊它們。</p><p>在 60 秒內全部擊中即可升級；點錯了沒關係，繼續找下一個數字。</p>',
    en: '<p>Numbered objects fly through space and turn back at the edges. Click them <b>in order, starting with 1</b>.</p><p>Hit them all within 60 seconds to reach the next level. A wrong click does no harm: go on with the next number.</p>',
  },
  report: { gid: '79', right: 0, wrong: 0, target: 0 },
  assets(files, { game_lang }) {
    files.image('jq_ddw_background', 'jq_ddw/jq_ddw_bg.png')
    files.image('jq_ddw_stage', 'jq_ddw/jq_ddw_stage.jpg')
    files.image('jq_ddw_top', `jq_ddw/jq_ddw_top_${chineseOf(game_lang)}.png`)
    for (const kind of [1, 2, 3, 4]) files.image(`jq_ddw_type${kind}`)
    files.sheet('jq_ddw_explode', 'jq_ddw/jq_ddw_disappear.png', 192, 196, 68)
    files.sound('jq_ddw_noise', 'jq_ddw/jq_ddw_explode.mp3')
  },
} satisfies GameInfo
