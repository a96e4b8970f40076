import { chineseOf } from '../../../core/assets.ts'
import type { GameInfo } from '../../../core/game-info.ts'

export default {
  name: { cn: '打砖块', tw: '打磚塊', en: 'Brick breaker' },
  help: {
    cn: '<p>移动鼠标（或手指），下面的板子就跟着走。<b>点击一下</b>，小球飞出去；用板子把它<b>弹回去</b>，打碎所有砖块。球碰到板子的哪一边，就往哪一边飞。</p><p>砖块全部打碎即可升级；小球掉下去 3 次，本轮结束。</p>',
    tw: '<p>移動滑鼠（或手指），下面的板子就跟著走。<b>點擊一下</b>，小球飛出去；用板子把它<b>彈回去</b>，打碎所有磚塊。球碰到板子的哪一邊，就往哪一邊飛。</p><p>磚塊全部打碎即可升級；小球掉下去 3 次，本輪結束。</p>',
    en: '<p>The paddle at the bottom follows your mouse (or finger). <b>Click</b> to send the ball off, <b>send it back</b> with the paddle, and break all bricks. Hit it with the left part of the paddle to send it left, with the right part to send it right.</p><p>Break every brick to reach the next level. The round ends when the ball has fallen down 3 times.</p>',
  },
  report: { gid: '30', right: 0, wrong: 0, target: 0 },
  assets(files, { game_lang, game_ratio }) {
    files.image('jq_ftq_bg')
    files.image('jq_ftq_stage', `jq_ftq/jq_ftq_stage_${game_ratio}.png`)
    files.image('jq_ftq_range', `jq_ftq/jq_ftq_range_${chineseOf(game_lang)}.png`)
    for (const name of ['stick', 'ball']) files.image(`jq_ftq_${name}`)
    files.sheet('jq_ftq_block', 'jq_ftq/jq_ftq_block.png', 118, 31, 9)
    for (const name of ['return', 'destroy', 'error']) files.sound(`jq_ftq_${name}`)
  },
} satisfies GameInfo
