import type { GameInfo } from '../../../core/game-info.ts'

export default {
  name: { cn: '双眼打砖块', tw: '雙眼打磚塊', en: 'Brick breaker' },
  help: {
    cn: '<p>请戴好眼镜。移动鼠标（触屏：手指），让下方的<b>挡板</b>左右移动；点击一下，发射小球。</p><p>用小球打掉所有砖块即可升级。小球掉落三次，本轮结束。</p>',
    tw: '<p>請戴好眼鏡。移動滑鼠（觸控：手指），讓下方的<b>擋板</b>左右移動；點擊一下，發射小球。</p><p>用小球打掉所有磚塊即可升級。小球掉落三次，本輪結束。</p>',
    en: '<p>Put on the glasses. Move the mouse (or a finger) to steer <b>the paddle</b>, click to launch the ball.</p><p>Break all bricks to reach the next level. The round is over when the ball has fallen down three times.</p>',
  },
  report: { gid: '32', right: 0, wrong: 0, target: 0 },
  assets(files) {
    for (const variant of ['', '_1']) {
      files.sheet(`tsa_ftq_block${variant}`, `tsa_ftq/tsa_ftq_block${variant}.png`, 118, 31, 2)
      files.image(`tsa_ftq_stick${variant}`)
      files.image(`tsa_ftq_ball${variant}`)
    }
    files.sound('tsa_ftq_return')
    files.sound('tsa_ftq_destroy')
  },
} satisfies GameInfo
