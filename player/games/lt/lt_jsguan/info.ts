import { sharpness } from '../../../core/assets.ts'
import type { GameInfo } from '../../../core/game-info.ts'
import { sheetsOfTwoSizes } from '../sheets.info.ts'
import { parts, pipes } from './pipes.ts'

export default {
  name: { cn: '接水管', tw: '接水管', en: 'Water pipe' },
  help: {
    cn: '<p>请戴好眼镜。水管缺了一段，上方的几段形状相同，但<b>远近不同</b>。只有一段<b>与水管一样远</b>。</p><p>请把它<b>拖到水管的缺口上</b>，对准后松手，水就会流出来浇花。接好五段即可升级。拖错或没对准两次，或者一段超过三十秒没接好，本轮结束。</p>',
    tw: '<p>請戴好眼鏡。水管缺了一段，上方的幾段形狀相同，但<b>遠近不同</b>。只有一段<b>與水管一樣遠</b>。</p><p>請把它<b>拖到水管的缺口上</b>，對準後鬆手，水就會流出來澆花。接好五段即可升級。拖錯或沒對準兩次，或者一段超過三十秒沒接好，本輪結束。</p>',
    en: '<p>Put on the glasses. A piece of the pipe is missing. The pieces above have the right shape, but they are near or far, and only one is <b>just as far away as the pipe</b>.</p><p><b>Drag that one into the gap</b> and let go when it fits: water runs, and a flower grows. Mend five pipes to reach the next level. The second piece that is wrong or doesn’t fit ends the round, and so does a pipe that isn’t mended within thirty seconds.</p>',
  },
  report: { gid: '254', right: 0, wrong: 0, target: 0 },
  assets(files, variant) {
    const { suffix } = sharpness(variant)
    const { game_3d, touchDevice } = variant
    const folder = game_3d ? 'lt_jsguan/3d' : 'lt_jsguan'
    const image = (key: string, within = folder) => files.image(key, `${within}/${key}${suffix}.png`)
    const sheet = sheetsOfTwoSizes(files, variant, folder)

    image('lt_jsguan_bg', 'lt_jsguan')
    image('lt_jsguan_panel')
    files.packed('lt_jsguan_bg', 'lt_jsguan_panel')
    for (const colour of game_3d ? [''] : ['_0', '_1']) {
      sheet(`lt_jsguan_changer0${colour}`, [119, 71], [168, 100], 10)
      sheet(`lt_jsguan_changer1${colour}`, [71, 119], [100, 168], 10)
      for (const part of Object.keys(parts)) image(`lt_jsguan_part${part}${colour}`, `${folder}/part`)
      for (const pipe of pipes.keys()) {
        image(`lt_jsguan_main${pipe}${colour}`, `${folder}/main`)
        files.packed(`lt_jsguan_main${pipe}${colour}`)
      }
      const [width, height] = touchDevice ? [17, 284] : [24, 400]
      files.sheet(`lt_jsguan_water${colour}`, `${folder}/lt_jsguan_water${colour || '_0'}.png`, width, height, 25, 24)
    }
    sheetsOfTwoSizes(files, variant, 'lt_jsguan')('lt_jsguan_flower', [71, 114], [100, 160], 35)
    for (const name of ['right', 'wrong', 'water', 'flower']) files.sound(`lt_jsguan_${name}`)
  },
} satisfies GameInfo
