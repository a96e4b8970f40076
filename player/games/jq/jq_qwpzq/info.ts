import { chineseOf } from '../../../core/assets.ts'
import type { GameInfo } from '../../../core/game-info.ts'

export default {
  name: { cn: '双板乒乓球', tw: '雙板乒乓球', en: 'Two-bat table tennis' },
  help: {
    cn: '<p>按一下鼠标（触屏：按住屏幕），球就飞出去。两块球拍一起跟着<b>鼠标（手指）上下移动</b>，请用它们把球打回去。</p><p>球拍往上挥，球就往上飞；往下挥，球就往下飞。</p><p>打回足够多次即可升级；球从球拍旁边飞走，本轮就结束。</p>',
    tw: '<p>按一下滑鼠（觸控：按住螢幕），球就飛出去。兩塊球拍一起跟著<b>滑鼠（手指）上下移動</b>，請用它們把球打回去。</p><p>球拍往上揮，球就往上飛；往下揮，球就往下飛。</p><p>打回足夠多次即可升級；球從球拍旁邊飛走，本輪就結束。</p>',
    en: '<p>Click to serve (or put a finger on the screen). Both bats go <b>up and down with the mouse or your finger</b>: send the ball back with them.</p><p>A bat that swings up sends the ball up, one that swings down sends it down.</p><p>Hit it often enough to reach the next level. The round ends when the ball gets past a bat.</p>',
  },
  report: { gid: '86', right: 0, wrong: 0, target: 0 },
  assets(files, { game_lang, game_ratio }) {
    files.image('jq_qwpzq_top')
    files.image('jq_qwpzq_background', 'jq_qwpzq/jq_qwpzq_bg.png')
    files.image('jq_qwpzq_stage', `jq_qwpzq/jq_qwpzq_stage_${game_ratio}.jpg`)
    files.image('jq_qwpzq_bottom')
    files.image('jq_qwpzq_left', 'jq_qwpzq/jq_qwpzq_scrollbar_left.png')
    files.image('jq_qwpzq_bottomText', `jq_qwpzq/jq_qwpzq_bottom_${chineseOf(game_lang)}.png`)
    for (const level of [1, 2, 3, 4, 5]) files.image(`jq_qwpzq_ball${level}`)
  },
} satisfies GameInfo
