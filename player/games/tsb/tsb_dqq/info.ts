import type { GameInfo } from '../../../core/game-info.ts'

export default {
  name: { cn: '打气球', tw: '打氣球', en: 'Balloon shooter' },
  help: {
    cn: '<p>请戴好眼镜。气球不断升起，请用飞镖打破它们：按住 <b>↑</b>、<b>↓</b> 键让小老鼠上下移动，按<b>空格键</b>发射（触屏：手指上下拖动，点一下发射）。任何颜色的飞镖都能打破任何气球。</p><p>最多有四支飞镖同时在空中。每飞走一个气球，就失去一颗心。所有气球都升起后还有心，即可升级；五颗心都没有了，本轮结束。</p>',
    tw: '<p>請戴好眼鏡。氣球不斷升起，請用飛鏢打破它們：按住 <b>↑</b>、<b>↓</b> 鍵讓小老鼠上下移動，按<b>空白鍵</b>發射（觸控：手指上下拖動，點一下發射）。任何顏色的飛鏢都能打破任何氣球。</p><p>最多有四支飛鏢同時在空中。每飛走一個氣球，就失去一顆心。所有氣球都升起後還有心，即可升級；五顆心都沒有了，本輪結束。</p>',
    en: '<p>Put on the glasses. Balloons are rising: pop them with darts. Hold <b>↑</b> or <b>↓</b> to move the little mouse in its lift, and press <b>the space bar</b> to shoot. On a touch screen drag up and down, and tap to shoot. Any dart pops any balloon.</p><p>No more than four darts can fly at once. Each balloon that escapes costs a heart. If you have a heart left after the last balloon, you reach the next level. The round is over when all five are gone.</p>',
  },
  report: { gid: '42', right: 0, wrong: 0, target: 0 },
  assets(files, { game_3d }) {
    const image = (key: string, name: string) => files.image(`tsb_dqq_${key}`, `tsb_dqq/tsb_dqq_${name}.png`)
    const sheet = (key: string, name: string, width: number, height: number, frames: number) =>
      files.sheet(`tsb_dqq_${key}`, `tsb_dqq/tsb_dqq_${name}_2x.png`, width, height, frames)

    for (const name of ['bg', 'panel', 'score']) image(name, `${name}_2x`)
    for (const kind of [0, 1, 2, 3]) image(`Ball${kind}`, `${game_3d ? '3d_' : ''}2x_${kind}`)
    for (const [k, colour] of ['blue', 'red'].entries()) {
      sheet(`${colour}_boom`, `${colour}_boom`, 700, 700, 24)
      image(`bullet_${k}`, `${game_3d ? '3d' : colour}_bullet_2x`)
    }
    sheet('bullet', 'bullet', 70, 39, 4)
    sheet('mouse_no_shoot', 'no_shoot', 532, 532, 48)
    sheet('mouse_shoot', 'shoot', 532, 532, 21)
    sheet('scroll_top', 'scroll_top', 118, 118, 32)
    sheet('scroll_bottom', 'scroll_bottom', 180, 86, 24)
    files.halved('tsb_dqq_blue_boom', 'tsb_dqq_red_boom', 'tsb_dqq_mouse_no_shoot', 'tsb_dqq_mouse_shoot')
    files.sound('tsb_dqq_explode', 'tsb_dqq/tsb_dqq_blast.mp3')
    files.sound('tsb_dqq_shoot', 'tsb_dqq/tsb_dqq_shooting.mp3')
  },
} satisfies GameInfo
