import { chineseOf } from '../../../core/assets.ts'
import type { GameInfo } from '../../../core/game-info.ts'

export const COLOURS = 8

export default {
  name: { cn: '猴子搬砖', tw: '猴子搬磚', en: 'Monkey moves bricks' },
  help: {
    cn: '<p>小猴子跟着<b>鼠标</b>（触屏：点到哪一列就去哪一列）左右走。<b>点一下</b>，它取下这一列最下面的同色砖；到另一列<b>再点一下</b>，就把砖抛上去。</p><p>抛上去后，最下面有<b>三块或更多同色砖</b>连在一起，就会消失并得分。得分足够即可升级。</p><p>上面的时间条走完时，会压下来一排新砖。砖垂到红线以下，本轮结束。</p>',
    tw: '<p>小猴子跟著<b>滑鼠</b>（觸控：點到哪一列就去哪一列）左右走。<b>點一下</b>，牠取下這一列最下面的同色磚；到另一列<b>再點一下</b>，就把磚拋上去。</p><p>拋上去後，最下面有<b>三塊或更多同色磚</b>連在一起，就會消失並得分。得分足夠即可升級。</p><p>上面的時間條走完時，會壓下來一排新磚。磚垂到紅線以下，本輪結束。</p>',
    en: '<p>The monkey walks below the column that you point at. <b>Click</b> (or tap), and it takes the lowest bricks of one colour. <b>Click another column</b>, and it throws them up there.</p><p>When <b>three or more of one colour</b> then hang together at the bottom, they vanish and score. Score enough to reach the next level.</p><p>Each time the bar at the top runs out, a new row pushes all bricks down. The round ends when one hangs below the red line.</p>',
  },
  report: { gid: '73', right: 0, target: 0 },
  assets(files, { game_lang, game_ratio }) {
    for (const name of ['bg', 'blank', 'scroll']) files.image(`jq_dsk_${name}`)
    files.image('jq_dsk_stage', `jq_dsk/jq_dsk_stage_${game_ratio}.png`)
    files.image('jq_dsk_top', `jq_dsk/jq_dsk_${chineseOf(game_lang)}.png`)
    files.sheet('jq_dsk_monkey', 'jq_dsk/jq_dsk_monkey.png', 251, 434, 20)
    files.sheet('jq_dsk_disapper', 'jq_dsk/jq_dsk_disapper.png', 183, 94, 15)
    for (let colour = 1; colour <= COLOURS; colour++) files.image(`jq_dsk_brick${colour}`)
    files.sound('jq_dsk_move')
    files.sound('jq_dsk_correct')
  },
} satisfies GameInfo
