import type { GameInfo } from '../../../core/game-info.ts'
import { pictures } from './pictures.ts'

export default {
  name: { cn: '找不同', tw: '找不同', en: 'Spot the difference' },
  help: {
    cn: '<p>请戴好眼镜。左右两幅图几乎一样，只有几处<b>不同</b>。比一比，点击不同的地方，点哪一幅都可以。</p><p>上方的放大镜旁写着还剩几处。两分钟内全部找到即可升级。点错会失去一颗心；五颗心用完，本轮就结束。</p>',
    tw: '<p>請戴好眼鏡。左右兩幅圖幾乎一樣，只有幾處<b>不同</b>。比一比，點擊不同的地方，點哪一幅都可以。</p><p>上方的放大鏡旁寫著還剩幾處。兩分鐘內全部找到即可升級。點錯會失去一顆心；五顆心用完，本輪就結束。</p>',
    en: '<p>Put on the glasses. The two pictures are almost the same, but some things in them <b>differ</b>. Compare them and click what is different, in either picture.</p><p>The number beside the magnifying glass says how many are left. Find all of them within two minutes to reach the next level. A wrong click costs a heart; without hearts the round ends.</p>',
  },
  report: { gid: '33', right: 0, wrong: 0, target: 0 },
  assets(files, { game_lang }) {
    files.image('tsa_zcy_scoreboard')
    files.sheet('tsa_zcy_circle', 'tsa_zcy/tsa_zcy_circle.png', 90, 90, 10)
    files.feedback('tsa_zcy', game_lang)
    files.sound('tsa_zcy_correct')
    files.sound('tsa_zcy_wrong')
    for (const { name, parts } of pictures) {
      const image = (what: string) => files.image(`tsa_zcy_${name}_${what}`, `tsa_zcy/${name}/${name}_${what}.png`)
      image('bg')
      files.packed(`tsa_zcy_${name}_bg`)
      for (const { letter } of parts) for (const variant of [1, 2]) image(`${letter}${variant}`)
    }
  },
} satisfies GameInfo
