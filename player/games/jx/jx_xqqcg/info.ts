import type { GameInfo } from '../../../core/game-info.ts'

const maps = [1, 2, 3, 4, 5, 6, 7]

export default {
  name: { cn: '小球闯通道', tw: '小球闖通道', en: 'Ball up the channel' },
  help: {
    cn: '<p>按住小球，轻轻一拖，通道就会向下移动。从这时起小球<b>一直跟着鼠标</b>，松开按键也一样。触屏时，手指放在小球旁边就能带着它走。</p><p>让小球走在通道中间，<b>不要碰到墙</b>，到达带奖杯的终点就能升级。碰到墙，本轮就结束。</p>',
    tw: '<p>按住小球，輕輕一拖，通道就會向下移動。從這時起小球<b>一直跟著滑鼠</b>，鬆開按鍵也一樣。觸控時，手指放在小球旁邊就能帶著它走。</p><p>讓小球走在通道中間，<b>不要碰到牆</b>，到達帶獎盃的終點就能升級。碰到牆，本輪就結束。</p>',
    en: '<p>Press on the ball and drag it a little: the channel begins to move down. From now on the ball <b>follows the mouse</b>, even when you let go of the button. On a touch screen your finger leads it from beside.</p><p>Keep it in the middle of the channel until you reach the goal with the trophy. Then you reach the next level. <b>If it touches a wall</b>, the round ends.</p>',
  },
  report: { gid: '161', rate: 0 },
  assets: (files, { game_ratio }) => {
    files.image('jx_xqqcg_ball')
    files.image('jx_xqqcg_end')
    files.outline('jx_xqqcg_physicsData', `jx_xqqcg/map2/jx_xqqcg${game_ratio}.json`, 1 / 1536)
    for (const k of maps) {
      files.image(`jx_xqqcg_block${k}`, `jx_xqqcg/map${game_ratio}/jxcj_xqqcg${game_ratio}${k}.png`)
    }
    files.packed(...maps.map(k => `jx_xqqcg_block${k}`))
  },
} satisfies GameInfo
