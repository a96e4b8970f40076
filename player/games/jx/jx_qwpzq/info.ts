import type { GameInfo } from '../../../core/game-info.ts'

export default {
  name: { cn: '球碰左右板', tw: '球碰左右板', en: 'Ball between paddles' },
  help: {
    cn: '<p>按一下鼠标（触屏：按住屏幕），球就飞出去。两块板一起跟着<b>鼠标（手指）上下移动</b>，请用它们把球挡回去。</p><p>板往上移，球就往上弹；板往下移，球就往下弹。</p><p>挡回足够多次即可升级；球从板旁边飞走，本轮就结束。</p>',
    tw: '<p>按一下滑鼠（觸控：按住螢幕），球就飛出去。兩塊板一起跟著<b>滑鼠（手指）上下移動</b>，請用它們把球擋回去。</p><p>板往上移，球就往上彈；板往下移，球就往下彈。</p><p>擋回足夠多次即可升級；球從板旁邊飛走，本輪就結束。</p>',
    en: '<p>Click to set the ball off (or put a finger on the screen). Both paddles go <b>up and down with the mouse or your finger</b>: send the ball back with them.</p><p>A paddle that moves up sends the ball up, one that moves down sends it down.</p><p>Hit it often enough to reach the next level. The round ends when the ball gets past a paddle.</p>',
  },
  report: { gid: '118', right: 0, wrong: 0, remain: 0 },
  assets(files) {
    files.image('jx_qwpzq_top', 'jx_qwpzq/top.png')
    files.image('jx_qwpzq_bottom', 'jx_qwpzq/bottom.png')
    files.image('jx_qwpzq_left', 'jx_qwpzq/scrollbar_left.png')
    for (const level of [1, 2, 3, 4, 5]) files.image(`jx_qwpzq_ball${level}`, `jx_qwpzq/ball${level}.png`)
  },
} satisfies GameInfo
