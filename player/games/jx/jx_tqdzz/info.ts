import { sharpness } from '../../../core/assets.ts'
import type { GameInfo } from '../../../core/game-info.ts'

export default {
  name: { cn: '套圈大作战', tw: '套圈大作戰', en: 'Ring sorting' },
  help: {
    cn: '<p>请把圈圈分类：<b>同一种圈圈都套在同一根柱子上</b>，每种各占一根。全部分好即可升级。</p><p>把最上面的圈圈向上拖出柱子，再移向另一根柱子。请看上方的<b>俯视图</b>：当柱子的圆点正好露在圈圈的<b>小孔</b>里时，松开即可。</p><p>第一、二级有一分钟，第三、四级两分钟，第五级三分钟。</p>',
    tw: '<p>請把圈圈分類：<b>同一種圈圈都套在同一根柱子上</b>，每種各佔一根。全部分好即可升級。</p><p>把最上面的圈圈向上拖出柱子，再移向另一根柱子。請看上方的<b>俯視圖</b>：當柱子的圓點正好露在圈圈的<b>小孔</b>裡時，鬆開即可。</p><p>第一、二級有一分鐘，第三、四級兩分鐘，第五級三分鐘。</p>',
    en: '<p>Sort the rings: <b>all of a kind belong on one pole</b>, and each kind has a pole to itself. Then you reach the next level.</p><p>Drag the top ring up off its pole and over to another. Watch <b>the view from above</b>: let go when the pole’s dot shows in <b>the hole</b> of the ring.</p><p>You have one minute at levels 1 and 2, two at levels 3 and 4, and three at level 5.</p>',
  },
  report: { gid: '235', right: 0, wrong: 0, move: 0 },
  assets(files, variant) {
    const { suffix, scale } = sharpness(variant)
    const image = (name: string, from = name) =>
      files.image(`jx_tqdzz_${name}`, `jx_tqdzz/jx_tqdzz_${from}${suffix}.png`)
    /** Touch devices have smaller frames. */
    const sheet = (name: string, frames: number, desktop: [number, number], touch: [number, number]) => {
      const key = `jx_tqdzz_${name}`
      const [width, height] = (variant.touchDevice ? touch : desktop).map(length => length * scale)
      files.sheet(key, `jx_tqdzz/${key}${suffix}.png`, width, height, frames, desktop[0] * scale)
    }
    for (const [k, room] of [3, 4, 5].entries()) image(`pedestal_${room}`, `pedestal_${k}`)
    for (const level of [0, 1, 2, 3, 4]) {
      image(`mask_${level}`)
      for (const colour of [0, 1, 2, 3, 4]) {
        image(`circle_${level}${colour}`)
        sheet(`doughnut_${level}${colour}`, 3, [208, 140], [148, 100])
      }
    }
    image('select')
    sheet('hand', 2, [84, 84], [60, 60])
    for (const k of [0, 1, 2]) image(`bc_${k}`)
    for (const name of ['right', 'wrong', 'get']) files.sound(`jx_tqdzz_${name}`)
  },
} satisfies GameInfo
