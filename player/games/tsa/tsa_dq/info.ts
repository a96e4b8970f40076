import type { GameInfo } from '../../../core/game-info.ts'

export default {
  name: { cn: '双眼躲刺球', tw: '雙眼躲刺球', en: 'Dodge with both eyes' },
  help: {
    cn: '<p>请戴好眼镜。按住框中间的<b>星星球</b>并拖动它。它一动，周围的刺球就会四处乱飞，撞到边框再弹回来。</p><p>拖着星星球躲开所有刺球，<b>坚持 31 秒</b>就能升级。碰到任何一个刺球，本轮就结束。拖得太快，星星球会跟不上，请回到球上再拖。触屏时，手指放在球的旁边也能拖动它。</p>',
    tw: '<p>請戴好眼鏡。按住框中間的<b>星星球</b>並拖動它。它一動，周圍的刺球就會四處亂飛，撞到邊框再彈回來。</p><p>拖著星星球躲開所有刺球，<b>堅持 31 秒</b>就能升級。碰到任何一個刺球，本輪就結束。拖得太快，星星球會跟不上，請回到球上再拖。觸控時，手指放在球的旁邊也能拖動它。</p>',
    en: '<p>Put on the glasses. Hold <b>the ball with the star</b> in the middle of the box and drag it. As soon as it moves, the spiky balls fly about and bounce off the walls.</p><p>Keep away from all of them <b>for 31 seconds</b> to reach the next level. One touch ends the round. If you are too fast, the ball stays behind: go back to it. On a touch screen your finger can lead it from beside.</p>',
  },
  report: { gid: '175', target: 0, u_time: 0 },
  assets(files) {
    for (const variant of ['', '_1']) {
      files.image(`tsa_dq_blueBall${variant}`, `tsa_dq/tsa_dq_green${variant}.png`)
      files.image(`tsa_dq_redBall${variant}`, `tsa_dq/tsa_dq_yellow${variant}.png`)
    }
  },
} satisfies GameInfo
