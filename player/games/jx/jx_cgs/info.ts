import type { GameInfo } from '../../../core/game-info.ts'

export default {
  name: { cn: '小蛇过缝', tw: '小蛇過縫', en: 'Snake through the gap' },
  help: {
    cn: '<p>按住小蛇，把它拖过中间的<b>缝隙</b>，整条蛇都到左边就能升级。小蛇弯弯曲曲，请边拖边上下移动。</p><p>看得见的只是缝隙的边缘，墙其实<b>从屏幕顶一直到底</b>。碰到墙，小蛇就回到右边；碰到五次，本轮就结束。</p>',
    tw: '<p>按住小蛇，把牠拖過中間的<b>縫隙</b>，整條蛇都到左邊就能升級。小蛇彎彎曲曲，請邊拖邊上下移動。</p><p>看得見的只是縫隙的邊緣，牆其實<b>從螢幕頂一直到底</b>。碰到牆，小蛇就回到右邊；碰到五次，本輪就結束。</p>',
    en: '<p>Hold the snake and drag it through <b>the gap</b> in the middle. Follow its bends up and down. When all of it is on the left, you reach the next level.</p><p>You only see the edges of the gap, but the wall reaches <b>from the top of the screen to the bottom</b>. If the snake touches it, it goes back to the right. Five touches end the round.</p>',
  },
  report: { gid: '6', right: 0, wrong: 0, u_time: 0 },
  assets: files => {
    for (const level of [1, 2, 3, 4, 5]) files.image(`jx_cgs_line${level}`, `jx_cgs/jx_cgs2_${level}.png`)
    files.outline('jx_cgs_physicsData', 'jx_cgs/jx_cgs2.json', 1 / 1536)
    files.sheet('jx_cgs_unhappy', 'jx_cgs/unhappy.png', 128, 128, 4)
    files.pointer('jx_cgs')
    files.sound('jx_cgs_right', 'jx_cgs/right.mp3')
    files.sound('jx_cgs_wrong', 'jx_cgs/wrong.mp3')
  },
} satisfies GameInfo
