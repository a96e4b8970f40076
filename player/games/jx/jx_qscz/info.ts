import type { GameInfo } from '../../../core/game-info.ts'

export default {
  name: { cn: '长绳走迷宫', tw: '長繩走迷宮', en: 'Rope through the maze' },
  help: {
    cn: '<p>把鼠标移到迷宫里的<b>圆点</b>上（触屏时用手指按住圆点旁边，就不会挡住它），就会牵起一根绳子。不用按键，牵着它走到<b>方块</b>（如有几个，任选一个）就能升级。</p><p>绳子很长，转弯时会抄近路，所以请<b>慢慢走，绕大一点的弯</b>。绳子任何地方碰到墙就会消失，要回到圆点重新开始；碰到五次，本轮就结束。</p>',
    tw: '<p>把滑鼠移到迷宮裡的<b>圓點</b>上（觸控時用手指按住圓點旁邊，就不會擋住它），就會牽起一根繩子。不用按鍵，牽著它走到<b>方塊</b>（如有幾個，任選一個）就能升級。</p><p>繩子很長，轉彎時會抄近路，所以請<b>慢慢走，繞大一點的彎</b>。繩子任何地方碰到牆就會消失，要回到圓點重新開始；碰到五次，本輪就結束。</p>',
    en: '<p>Move the mouse onto the <b>round spot</b> in the maze, or put your finger down beside it, so that you see it: now you lead a rope. Without pressing any button, lead it to the <b>square</b>, or to any of them, to reach the next level.</p><p>The rope is long and cuts corners, so <b>go slowly and swing wide</b>. If any of it touches a wall, it’s gone, and you begin again at the round spot. Five touches end the round.</p>',
  },
  report: { gid: '170', right: 0, wrong: 0 },
  assets: files => {
    files.series('jx_qscz_boom', 'jx_qscz/jx_qscz.png')
    files.sound('jx_qscz_start')
    files.sound('jx_qscz_end')
    files.sound('jx_qscz_hit')
  },
} satisfies GameInfo
