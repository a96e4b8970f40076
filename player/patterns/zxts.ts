import { type Colours, counterphase, flat, flatCycle } from './framework/colours.ts'
import { drift, perSecond, quickened, sense, swap, turn } from './framework/motion.ts'
import { type Area, bitmap, tiled } from './framework/paint.ts'
import { plain } from './framework/pattern.ts'
import { type PatternReader, size } from './framework/reader.ts'

/** Pixels over which the colour runs from A to B and back. */
const readPitch = (prescription: PatternReader) => 2 * size(prescription.whole('frequency2'), 'frequency2')

/** Gratings whose colour runs from A to B and back, beginning at `x`. With `area` they show only within that size. */
function ramps(pitch: number, x: number, area?: Area) {
  return ([a, b]: Colours) => {
    const tile = bitmap(pitch, 1, g => {
      const ramp = g.createLinearGradient(0, 0, pitch, 0)
      ramp.addColorStop(0, a)
      ramp.addColorStop(0.5, b)
      ramp.addColorStop(1, a)
      g.fillStyle = ramp
      g.fillRect(0, 0, pitch, 1)
    })
    return tiled(tile, x, area ? -area.height / 2 : 0, area)
  }
}

export default plain({
  zxts_py(prescription, { width, height }) {
    const frequency = prescription.whole('frequency1')
    const pitch = readPitch(prescription)
    const whole = ramps(pitch, -width)
    // For angles below 45 degrees. It's hardly larger than the layer, so turning it leaves the layer's corners free.
    const narrow = ramps(pitch, -(width + pitch) / 2, { width: width + pitch, height })
    return prescription.sections('whole', section => {
      const angle = section.whole('direction')
      const colours = section.colours(flat)
      const figure = angle >= 45 ? whole : narrow
      return () => drift({ figure, colours, angle, speed: [-frequency, 0], soft: true })
    })
  },

  zxts_qh(prescription, { width }) {
    const period = perSecond(prescription.whole('frequency1'))
    const figure = ramps(readPitch(prescription), -width)
    return prescription.sections('whole', section => {
      const angle = section.whole('direction')
      const colours = counterphase(section.colours(flat))
      return () => swap({ figure, colours, angle, period, sectionEnds: 'with a change', soft: true })
    })
  },

  zxts_sh(prescription, { width }) {
    const period = perSecond(quickened(prescription.number('frequency1')))
    const figure = ramps(readPitch(prescription), -width)
    return prescription.sections('whole', section => {
      const angle = section.whole('direction')
      const colours = section.cycle(flatCycle)
      return () => swap({ figure, colours, angle, period, sectionEnds: 'with a change', soft: true })
    })
  },

  zxts_xz(prescription, { width }) {
    const frequency = prescription.whole('frequency1')
    const figure = ramps(readPitch(prescription), -width / 2)
    return prescription.sections('whole', section => {
      const speed = frequency * sense(section.lowerCase('direction'))
      const colours = section.colours(flat)
      return () => turn({ figure, colours, speed, clock: 'wall', disc: true, soft: true })
    })
  },
})

export const examples = {
  zxts_py: { frequency1: '60', frequency2: '48', section: { direction: '90' } },
  zxts_qh: { frequency1: '4', frequency2: '48' },
  zxts_sh: { frequency1: '4', frequency2: '48' },
  zxts_xz: { frequency1: '30', frequency2: '48', section: { direction: 'l' } },
}
