import { type Colours, counterphase, standard, standardCycle, standardThree } from './framework/colours.ts'
import { bothHalves, drift, perSecond, sense, swap, turn } from './framework/motion.ts'
import { bitmap, fill, tiled } from './framework/paint.ts'
import { dichoptic } from './framework/pattern.ts'
import { type PatternReader, size } from './framework/reader.ts'

/** Upright bars in all colours by turns. A bar of the first colour begins at `x`. */
function bars(prescription: PatternReader, x: number) {
  const width = size(prescription.whole('frequency2'), 'frequency2')
  return (colours: Colours) => {
    const tile = bitmap(colours.length * width, 1, g => {
      colours.forEach((colour, i) => {
        fill(g, colour, [i * width, 0, width, 1])
      })
    })
    return tiled(tile, x, 0)
  }
}

export default dichoptic({
  fbts_py(prescription, { width }) {
    const frequency = prescription.whole('frequency1')
    const figure = bars(prescription, -width)
    return prescription.sections('whole', section => {
      const angle = section.whole('direction')
      const colours = section.colours(standardThree)
      const [first, ...others] = colours
      return () => drift({ figure, colours, twin: [...others, first], angle, speed: [-frequency, 0] })
    })
  },

  fbts_qh(prescription, { width }) {
    const period = perSecond(prescription.number('frequency1'))
    const figure = bars(prescription, -width)
    return prescription.sections('whole', section => {
      const colours = counterphase(section.colours(standard))
      return () => swap({ figure, colours, period, sectionEnds: 'with a change' })
    })
  },

  fbts_sh(prescription, { width }) {
    const period = perSecond(prescription.number('frequency1'))
    const figure = bars(prescription, -width)
    return prescription.sections('whole', section => {
      const cycle = section.cycle({
        ...standardCycle,
        glasses: [
          [2, 1],
          [3, 1],
        ],
        halves: [
          [2, 1],
          [2, 1],
        ],
      })
      // If each eye has a half of the layer, colours needn't part the eyes, so blue bars are red as well.
      const colours = cycle.map(([a, b]) => [bothHalves() && a === '#0000ff' ? '#ff0000' : a, b])
      return () => swap({ figure, colours, period, sectionEnds: 'with a change', takeTurns: true })
    })
  },

  fbts_xz(prescription, { width }) {
    const frequency = prescription.whole('frequency1')
    const figure = bars(prescription, -width / 2)
    return prescription.sections('whole', section => {
      const speed = frequency * sense(section.lowerCase('direction'))
      const colours = section.colours(standardThree)
      return () => turn({ figure, colours, twin: [...colours].reverse(), speed, clock: 'wall', disc: true })
    })
  },
})

export const examples = {
  fbts_py: { frequency1: '60', frequency2: '48' },
  fbts_qh: { frequency1: '4', frequency2: '48' },
  fbts_sh: { frequency1: '4', frequency2: '48' },
  fbts_xz: { frequency1: '30', frequency2: '48', section: { direction: 'r' } },
}
