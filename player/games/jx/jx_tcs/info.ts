import type { GameInfo } from '../../../core/game-info.ts'

export default {
  name: { cn: '贪吃蛇', tw: '貪吃蛇', en: 'Hungry snake' },
  help: {
    cn: '<p>用<b>方向键</b>（触屏：滑动）让小蛇转弯，去吃<b>苹果</b>。每吃一个，小蛇就长一节。</p><p>吃完本轮所有苹果即可升级。撞到边框或自己的身体，本轮就结束。</p>',
    tw: '<p>用<b>方向鍵</b>（觸控：滑動）讓小蛇轉彎，去吃<b>蘋果</b>。每吃一個，小蛇就長一節。</p><p>吃完本輪所有蘋果即可升級。撞到邊框或自己的身體，本輪就結束。</p>',
    en: '<p>Steer the snake to <b>the apple</b> with <b>the arrow keys</b> (or swipe). It grows with each one that it eats.</p><p>Eat all apples of the round to reach the next level. If the snake runs into the frame or into itself, the round ends.</p>',
  },
  report: { gid: '122', right: 0, remain: 0 },
  assets(files) {
    files.sheet('jx_tcs_snake', 'jx_tcs/snake.png', 56, 56, 5)
    files.sheet('jx_tcs_snakeate', 'jx_tcs/ate.png', 56, 56, 7)
    files.sound('jx_tcs_ate', 'jx_tcs/ate.mp3')
    files.sound('jx_tcs_died', 'jx_tcs/died.mp3')
  },
} satisfies GameInfo
