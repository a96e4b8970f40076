import { type Colours, counterphase, standard, standardCycle } from './framework/colours.ts'
import { drift, perSecond, sense, swap, turn } from './framework/motion.ts'
import { bitmap, checkered, fill, tiled } from './framework/paint.ts'
import { dichoptic } from './framework/pattern.ts'
import type { PatternReader } from './framework/reader.ts'

/** Chequerboards, laid out from a corner at (x, y). */
function checkers(prescription: PatternReader, x: number, y: number) {
  const [w, h] = prescription.cell('wholes')
  const cell = (colour: string) => bitmap(w, h, g => fill(g, colour, [0, 0, w, h]))
  return ([a, b]: Colours) => tiled(checkered(cell(a), cell(b)), x, y)
}

export default dichoptic({
  fbqpg_py(prescription, { width }) {
    const frequency = prescription.whole('frequency1')
    const figure = checkers(prescription, -width, -width)
    return prescription.sections('whole', section => {
      const angle = section.whole('direction')
      const colours = section.colours(standard)
      return () => drift({ figure, colours, angle, speed: [-frequency, 0] })
    })
  },

  fbqpg_qh(prescription, { width }) {
    const period = perSecond(prescription.number('frequency1'))
    const figure = checkers(prescription, -width, -width)
    return prescription.sections('whole', section => {
      const angle = section.whole('direction')
      const colours = counterphase(section.colours(standard))
      return () => swap({ figure, colours, angle, period, sectionEnds: 'with a change' })
    })
  },

  fbqpg_sh(prescription, { width }) {
    const period = perSecond(prescription.number('frequency1'))
    const figure = checkers(prescription, -width, -width)
    return prescription.sections('whole', section => {
      const angle = section.whole('direction')
      const colours = section.cycle({
        ...standardCycle,
        glasses: [
          [1, 2],
          [1, 3],
        ],
        halves: [
          [1, 2],
          [1, 2],
        ],
      })
      return () => swap({ figure, colours, angle, period, sectionEnds: 'with a change', takeTurns: true })
    })
  },

  fbqpg_xz(prescription, { width, height }) {
    const frequency = prescription.number('frequency1')
    const figure = checkers(prescription, -width / 2, -height / 2)
    return prescription.sections('whole', section => {
      const speed = frequency * sense(section.lowerCase('direction'))
      const colours = section.colours(standard)
      return () => turn({ figure, colours, speed, clock: 'wall', disc: true })
    })
  },
})

export const examples = {
  fbqpg_py: { frequency1: '60', frequency2: '48*48', section: { direction: '45' } },
  fbqpg_qh: { frequency1: '4', frequency2: '48*48' },
  fbqpg_sh: { frequency1: '4', frequency2: '48*48' },
  fbqpg_xz: { frequency1: '30', frequency2: '48*48', section: { direction: 'r' } },
}
