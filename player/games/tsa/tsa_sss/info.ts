import { sharpness } from '../../../core/assets.ts'
import type { GameInfo } from '../../../core/game-info.ts'

export default {
  name: { cn: '双眼打病毒', tw: '雙眼打病毒', en: 'Virus shooter' },
  help: {
    cn: '<p>请戴好眼镜。病毒一个接一个落下来，请用肥皂泡打掉它们：按 <b>←</b>、<b>→</b> 键移动熊猫医生，按 <b>↑</b> 键发射。也可以用鼠标（触屏：手指）拖动，点一下熊猫医生就发射。</p><p>病毒落到熊猫医生的高度，就会失去一颗心。打完所有病毒即可升级；五颗心都没有了，本轮结束。</p>',
    tw: '<p>請戴好眼鏡。病毒一個接一個落下來，請用肥皂泡打掉它們：按 <b>←</b>、<b>→</b> 鍵移動熊貓醫生，按 <b>↑</b> 鍵發射。也可以用滑鼠（觸控：手指）拖動，點一下熊貓醫生就發射。</p><p>病毒落到熊貓醫生的高度，就會失去一顆心。打完所有病毒即可升級；五顆心都沒有了，本輪結束。</p>',
    en: '<p>Put on the glasses. Viruses fall one after the other: hit them with soap. The keys <b>←</b> and <b>→</b> move the panda doctor, <b>↑</b> shoots. You can also drag the panda with the mouse (or a finger), and click it to shoot.</p><p>A virus that comes down to the panda costs a heart. Get through all of them to reach the next level. The round is over when all five hearts are gone.</p>',
  },
  report: { gid: '246', right: 0, wrong: 0, target: 0 },
  assets(files, variant) {
    const { suffix, scale } = sharpness(variant)
    const folder = variant.game_3d ? 'tsa_sss/3d' : 'tsa_sss'
    const image = (name: string, file = `tsa_sss/tsa_sss_${name}`) =>
      files.image(`tsa_sss_${name}`, `${file}${suffix}.png`)
    /** On touch devices frames are 71 % as large. */
    const sheet = (
      key: string,
      name: string,
      [width, height]: number[],
      [touchWidth, touchHeight]: number[],
      frames: number,
    ) => {
      const [w, h] = variant.touchDevice ? [touchWidth, touchHeight] : [width, height]
      files.sheet(key, `tsa_sss/tsa_sss_${name}${suffix}.png`, w * scale, h * scale, frames, width * scale)
    }

    for (const name of ['bg', 'deduct_0', 'deduct_1']) image(name, `${folder}/tsa_sss_${name}`)
    image('panel')
    for (const mode of [0, 1]) sheet(`tsa_tzclb_boom_${mode}`, `boom_${mode}`, [240, 240], [170, 170], 5)
    sheet('tsa_sss_shooting', 'shooting', [173, 300], [123, 213], 15)
    sheet('tsa_sss_standing', 'standing', [173, 300], [123, 213], 20)
    sheet('tsa_sss_monster', 'monster_0', [160, 160], [114, 114], 20)
    if (variant.game_3d) image('bullet', 'tsa_sss/3d/tsa_sss_bullet')
    else {
      image('bullet', 'tsa_sss/tsa_sss_bullet_0')
      for (const name of ['monster_10', 'monster_11', 'bullet_10', 'bullet_11']) image(name)
    }
    for (const name of ['shoot', 'boom', 'hurt']) files.sound(`tsa_sss_${name}`)
  },
} satisfies GameInfo
