import { type Colours, counterphase, standard, standardCycle } from './framework/colours.ts'
import { byFrame, secondsEach, swap, turn } from './framework/motion.ts'
import { bitmap, type Context, fill, tiled } from './framework/paint.ts'
import { dichoptic } from './framework/pattern.ts'
import { type PatternReader, size } from './framework/reader.ts'

/** Columns of short dashes, laid out from a corner at (x, y). Every second column is lower by half their distance. */
function dashes(prescription: PatternReader, x: number, y: number) {
  const length = size(prescription.number('frequency2'), 'frequency2')
  const distance = 1.4 * length
  return ([dash, ground]: Colours) => {
    // Five dashes below each other, so that the tile has whole pixels.
    const paint = (g: Context) => {
      fill(g, ground, [0, 0, 2 * length, 5 * distance])
      for (let k = 0; k < 5; k++) {
        fill(g, dash, [0, k * distance, length, length / 2], [length, (k + 0.5) * distance, length, length / 2])
      }
    }
    return tiled(bitmap(2 * length, 5 * distance, paint, [dash, ground]), x, y)
  }
}

const TILT = 45

export default dichoptic({
  htckcj_qh(prescription, { width, height }) {
    const period = secondsEach(prescription.number('frequency1'))
    const figure = dashes(prescription, -width / 2, -height / 2)
    return prescription.sections('number', section => {
      const colours = counterphase(section.colours(standard))
      return () => swap({ figure, colours, angle: TILT, period, sectionEnds: 'on time', disc: true })
    })
  },

  htckcj_sh(prescription, { width, height }) {
    const period = secondsEach(prescription.number('frequency1'))
    // Every second column is low. The figure begins a column further right, so that the layer's first column is low.
    const figure = dashes(prescription, prescription.number('frequency2') - width / 2, -height / 2)
    return prescription.sections('whole', section => {
      const colours = section.cycle(standardCycle)
      return () => swap({ figure, colours, angle: TILT, period, sectionEnds: 'with a change', disc: true })
    })
  },

  htckcj_xz(prescription, { width, height }) {
    const speed = byFrame(prescription.number('frequency1'))
    const figure = dashes(prescription, -width / 2, -height / 2)
    return prescription.sections('number', section => {
      const colours = section.colours(standard)
      return () => turn({ figure, colours, from: TILT, speed, clock: 'running', disc: true })
    })
  },
})

export const examples = {
  htckcj_qh: { frequency1: '0.4', frequency2: '40' },
  htckcj_sh: { frequency1: '0.4', frequency2: '40' },
  htckcj_xz: { frequency1: '1', frequency2: '40' },
}
