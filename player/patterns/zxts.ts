import { type Colours, counterphase, flat, flatCycle } from './framework/colours.ts'
import { drift, perSecond, quickened, sense, swap, turn } from './framework/motion.ts'
import { bitmap, tiled } from './framework/paint.ts'
import { plain } from './framework/pattern.ts'
import { type PatternReader, size } from './framework/reader.ts'

/** Gratings whose colour runs from A to B and back, from the left edge of the field; or only over an area of that size. */
function ramps(prescription: PatternReader) {
  const half = size(prescription.whole('frequency2'), 'frequency2')
  const tile = ([a, b]: Colours) =>
    bitmap(2 * half, 1, g => {
      const ramp = g.createLinearGradient(0, 0, 2 * half, 0)
      ramp.addColorStop(0, a)
      ramp.addColorStop(0.5, b)
      ramp.addColorStop(1, a)
      g.fillStyle = ramp
      g.fillRect(0, 0, 2 * half, 1)
    })
  return { half, from: (x: number) => (colours: Colours) => tiled(tile(colours), x, 0), tile }
}

export default plain({
  zxts_py(prescription, { width, height }) {
    const frequency = prescription.whole('frequency1')
    const ramp = ramps(prescription)
    // A slightly turned grating is only as large as the layer: its corners stay free.
    const narrow = { width: width + 2 * ramp.half, height }
    return prescription.sections('whole', section => {
      const angle = section.whole('direction')
      const colours = section.colours(flat)
      const figure =
        angle >= 45
          ? ramp.from(-width)
          : (of: Colours) => tiled(ramp.tile(of), -narrow.width / 2, -narrow.height / 2, narrow)
      return () => drift({ figure, colours, angle, speed: [-frequency, 0], soft: true })
    })
  },

  zxts_qh(prescription, { width }) {
    const period = perSecond(prescription.whole('frequency1'))
    const figure = ramps(prescription).from(-width)
    return prescription.sections('whole', section => {
      const angle = section.whole('direction')
      const colours = counterphase(section.colours(flat))
      return () => swap({ figure, colours, angle, period, sectionEnds: 'with a change', soft: true })
    })
  },

  zxts_sh(prescription, { width }) {
    const period = perSecond(quickened(prescription.number('frequency1')))
    const figure = ramps(prescription).from(-width)
    return prescription.sections('whole', section => {
      const angle = section.whole('direction')
      const colours = section.cycle(flatCycle)
      return () => swap({ figure, colours, angle, period, sectionEnds: 'with a change', soft: true })
    })
  },

  zxts_xz(prescription, { width }) {
    const frequency = prescription.whole('frequency1')
    const figure = ramps(prescription).from(-width / 2)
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
