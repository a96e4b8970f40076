import { type Colours, counterphase, standard, standardCycle } from './framework/colours.ts'
import { byTraining, hairline, perSecond, sense, slowed, swap, turn } from './framework/motion.ts'
import { type Context, composed, fill, quarters } from './framework/paint.ts'
import { dichoptic } from './framework/pattern.ts'
import { type PatternReader, size } from './framework/reader.ts'

/** Which corners of a cell carry a square: 0 is left or top, 1 right or bottom. */
function corners(column: number, row: number) {
  if (!column && !row) return ['00', '10', '01', '11']
  if (!row) return ['00', '01']
  if (!column) return ['00', '10']
  return ['10', '01']
}

/** A chequerboard with squares in corners of its cells. Outwards each cell is `decrement` pixels smaller. */
function board(prescription: PatternReader, height: number, decrement = 0) {
  const cell = size(prescription.whole('frequency2'), 'frequency2')
  const inset = hairline()

  const stretches: { from: number; length: number }[] = []
  for (let from = -cell / 2, length = cell; length > 0 && from < height / 2; from += length, length -= decrement) {
    stretches.push({ from, length })
  }
  const square = ({ from, length }: { from: number; length: number }, atEnd: boolean) => {
    const side = Math.round(length / 3)
    const gap = Math.round((inset * length) / cell)
    return [atEnd ? from + length - side - gap : from + gap, side]
  }

  const quarter = (g: Context, [a, b]: Colours) => {
    for (const [row, down] of stretches.entries()) {
      for (const [column, across] of stretches.entries()) {
        const [ground, squares] = (column + row) % 2 ? [b, a] : [a, b]
        fill(g, ground, [across.from, down.from, across.length, down.length])
        for (const [right, bottom] of corners(column, row)) {
          const [x, width] = square(across, right === '1')
          const [y, height] = square(down, bottom === '1')
          fill(g, squares, [x, y, width, height])
        }
      }
    }
  }
  // An even number of pixels around the cell in the middle, so that all edges lie between pixels.
  const side = height + (cell % 2)
  return (colours: Colours) => composed(side, side, g => quarters(g, () => quarter(g, colours)))
}

export default dichoptic({
  wxxmcj_qh(prescription, { height }) {
    const period = perSecond(prescription.whole('frequency1'))
    const figure = board(prescription, height)
    return prescription.sections('whole', section => {
      const colours = counterphase(section.colours(standard))
      return () => swap({ figure, colours, period, sectionEnds: 'with a change', disc: true })
    })
  },

  wxxmcj_sh(prescription, { height }) {
    const period = byTraining(prescription.number('frequency1'))
    const figure = board(prescription, height, prescription.whole('decrement') || 0)
    return prescription.sections('whole', section => {
      const colours = section.cycle(standardCycle)
      return () => swap({ figure, colours, period, sectionEnds: 'with a change', disc: true })
    })
  },

  wxxmcj_xz(prescription, { height }) {
    const frequency = prescription.whole('frequency1')
    const figure = board(prescription, height, prescription.whole('decrement') || 0)
    return prescription.sections('whole', section => {
      const speed = slowed(frequency) * sense(section.lowerCase('direction'))
      const colours = section.colours(standard)
      return () => turn({ figure, colours, speed, clock: 'running', disc: true })
    })
  },
})

export const examples = {
  wxxmcj_qh: { frequency1: '4', frequency2: '60' },
  wxxmcj_sh: { frequency1: '1', frequency2: '60', decrement: '3' },
  wxxmcj_xz: { frequency1: '30', frequency2: '60', decrement: '3', section: { direction: 'r' } },
}
