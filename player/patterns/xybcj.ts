import { type Colours, counterphase, standard, standardCycle } from './framework/colours.ts'
import { byTraining, drift, perSecond, quickened, slowed, swap, towards, turn } from './framework/motion.ts'
import { bitmap, type Context, checkered, disc, FINE, fill, tiled } from './framework/paint.ts'
import { dichoptic } from './framework/pattern.ts'
import type { PatternReader } from './framework/reader.ts'

/** A chequerboard, laid out from a corner at (x, y), with a target in each cell. Neighbours have swapped colours. */
function targets(prescription: PatternReader, x: number, y: number) {
  const [width, height] = prescription.cell('numbers')

  const cell = (ground: string, rings: string) => {
    const paint = (g: Context) => {
      fill(g, ground, [0, 0, width, height])
      // In a high cell the target lies in the upper square, in a flat cell it may be cut off below.
      disc(g, rings, width / 2, width / 2, (3 / 8) * width)
      disc(g, ground, width / 2, width / 2, width / 4)
      disc(g, rings, width / 2, width / 2, width / 8)
    }
    return bitmap(width, height, paint, [ground, rings], FINE)
  }

  return ([a, b]: Colours) => tiled(checkered(cell(a, b), cell(b, a)), x, y, undefined, FINE)
}

export default dichoptic({
  xybcj_py(prescription, { width }) {
    const frequency = prescription.number('frequency1')
    const figure = targets(prescription, -width, -width)
    return prescription.sections('number', section => {
      const speed = towards(section.number('direction'), quickened(frequency))
      const colours = section.colours(standard)
      return () => drift({ figure, colours, speed })
    })
  },

  xybcj_qh(prescription, { width }) {
    const period = perSecond(prescription.number('frequency1'))
    const figure = targets(prescription, -width, -width)
    return prescription.sections('number', section => {
      const colours = counterphase(section.colours(standard))
      return () => swap({ figure, colours, period, sectionEnds: 'on time' })
    })
  },

  xybcj_sh(prescription, { width, height }) {
    const period = byTraining(prescription.number('frequency1'))
    const figure = targets(prescription, -width / 2, -height / 2)
    const round = prescription.is('shape', 'c')
    return prescription.sections('whole', section => {
      const colours = section.cycle(standardCycle)
      return () => swap({ figure, colours, period, sectionEnds: 'with a change', disc: round })
    })
  },

  xybcj_xz(prescription, { width, height }) {
    const speed = slowed(prescription.number('frequency1'))
    const figure = targets(prescription, -width / 2, -height / 2)
    return prescription.sections('number', section => {
      const colours = section.colours(standard)
      return () => turn({ figure, colours, speed, clock: 'running', disc: true })
    })
  },
})

export const examples = {
  xybcj_py: { frequency1: '48', frequency2: '64*64', section: { direction: '45' } },
  xybcj_qh: { frequency1: '4', frequency2: '64*64' },
  xybcj_sh: { frequency1: '1', frequency2: '64*64', shape: 'r' },
  xybcj_xz: { frequency1: '30', frequency2: '64*64' },
}
