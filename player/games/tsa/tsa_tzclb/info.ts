import { sharpness } from '../../../core/assets.ts'
import type { GameInfo } from '../../../core/game-info.ts'

export default {
  name: { cn: '兔子吃萝卜', tw: '兔子吃蘿蔔', en: 'Carrot run' },
  help: {
    cn: '<p>请戴好眼镜。按 <b>→</b> 键（触屏：向右滑动），小兔子开始跑。</p><p>按 <b>↑</b>、<b>↓</b> 键（触屏：上下滑动）换跑道：吃到<b>胡萝卜</b>，躲开石头、木头和仙人掌。</p><p>吃够上方所示数量的胡萝卜即可升级；撞到后，请再按 <b>→</b> 键出发；撞到三次，本轮结束。</p>',
    tw: '<p>請戴好眼鏡。按 <b>→</b> 鍵（觸控：向右滑動），小兔子開始跑。</p><p>按 <b>↑</b>、<b>↓</b> 鍵（觸控：上下滑動）換跑道：吃到<b>胡蘿蔔</b>，躲開石頭、木頭和仙人掌。</p><p>吃夠上方所示數量的胡蘿蔔即可升級；撞到後，請再按 <b>→</b> 鍵出發；撞到三次，本輪結束。</p>',
    en: '<p>Put on the glasses. Press <b>→</b> (or swipe to the right), and the rabbit runs.</p><p><b>↑</b> and <b>↓</b> (or swipes up and down) take it to the next lane: catch the <b>carrots</b>, and keep clear of rocks, logs and cactuses.</p><p>Catch as many carrots as the panel asks for to reach the next level. After a crash, set off again with <b>→</b>. The third one ends the round.</p>',
  },
  report: { gid: '245', right: 0, wrong: 0, target: 0 },
  assets(files, variant) {
    const { suffix } = sharpness(variant)
    const folder = variant.game_3d ? 'tsa_tzclb/3d' : 'tsa_tzclb'
    const image = (name: string, file = name) =>
      files.image(`tsa_tzclb_${name}`, `tsa_tzclb/tsa_tzclb_${file}${suffix}.png`)

    files.image('tsa_tzclb_bg', `${folder}/tsa_tzclb_bg${suffix}.png`)
    for (const name of ['arrow', 'runway', 'panel', 'rabbit', 'bg_top', 'bg_bottom']) image(name)
    if (variant.game_3d) {
      image('award', 'award_0')
      for (const kind of [0, 1, 2]) image(`obstacle_${kind}`, `obstacle_0${kind}`)
    } else {
      for (const mode of [0, 1]) {
        image(`award_${mode}`)
        for (const kind of [0, 1, 2]) image(`obstacle_${mode}${kind}`)
      }
    }
    files.sheet('tsa_tzclb_jump', `${folder}/tsa_tzclb_jump.png`, variant.game_3d ? 126 : 78, 158, 12)
    files.sheet('tsa_tzclb_fall_down', 'tsa_tzclb/tsa_tzclb_fall_down.png', 158, 158, 5)
    files.sheet('tsa_tzclb_award_boom', 'tsa_tzclb/tsa_tzclb_award.png', 158, 158, 9)
    for (const name of ['jump', 'right', 'wrong', 'move']) files.sound(`tsa_tzclb_${name}`)
  },
} satisfies GameInfo
