import { type Colours, counterphase, standard, standardCycle } from './framework/colours.ts'
import { byTraining, perSecond, slowed, swap, turn } from './framework/motion.ts'
import { type Area, bitmap, composed, fill, placed, stacked, tiled } from './framework/paint.ts'
import { dichoptic } from './framework/pattern.ts'
import { type PatternReader, size } from './framework/reader.ts'

/** Diagonal stairs, with a square in the middle in which they run the other way in swapped colours. */
function stairs(prescription: PatternReader, read: 'whole' | 'number') {
  const step = size(prescription[read]('frequency2'), 'frequency2')
  const tile = 6 * step
  const wholeTiles = (length: number) => Math.ceil(length / tile) * tile
  const square = wholeTiles(prescription[read]('smallsize'))

  /** Colours three of the six cells in each row, beginning `further` cells more to the right than in the row above. */
  const flight = ([ground, cells]: Colours, first: number, further: number) =>
    bitmap(
      tile,
      tile,
      g => {
        fill(g, ground, [0, 0, tile, tile])
        for (let row = 0; row < 6; row++) {
          for (let cell = 0; cell < 3; cell++) {
            fill(g, cells, [((first + further * row + cell + 6) % 6) * step, row * step, step, step])
          }
        }
      },
      [ground, cells],
    )

  const paint = ([a, b]: Colours) => {
    const around = tiled(flight([a, b], 1, 1), 0, 0)
    if (!(square > 0)) return around
    const corner = Math.ceil(-square / 2)
    return stacked(around, placed(bitmap(square, square, tiled(flight([b, a], 4, -1), 0, 0)), corner, corner))
  }
  return { paint, wholeTiles }
}

/** Stairs that reach as far from the middle as the prescribed view is wide, in whole tiles. */
function viewed(prescription: PatternReader, read: 'whole' | 'number', layer: Area) {
  const { paint, wholeTiles } = stairs(prescription, read)
  const side = 2 * wholeTiles(prescription.numbers('viewsize')[0])
  const figure = (colours: Colours) =>
    side < layer.width ? composed(side, Math.min(side, layer.height), paint(colours)) : paint(colours)
  return { figure, disc: prescription.is('shape', 'c') }
}

export default dichoptic({
  dqjccj_qh(prescription, layer) {
    const period = perSecond(prescription.number('frequency1'))
    const look = viewed(prescription, 'whole', layer)
    return prescription.sections('number', section => {
      const colours = counterphase(section.colours(standard))
      return () => swap({ ...look, colours, period, sectionEnds: 'on time' })
    })
  },

  dqjccj_sh(prescription, layer) {
    const period = byTraining(prescription.number('frequency1'))
    const look = viewed(prescription, 'number', layer)
    return prescription.sections('whole', section => {
      const colours = section.cycle(standardCycle)
      return () => swap({ ...look, colours, period, sectionEnds: 'on time' })
    })
  },

  dqjccj_xz(prescription) {
    const speed = slowed(prescription.number('frequency1'))
    const figure = stairs(prescription, 'number').paint
    return prescription.sections('number', section => {
      const colours = section.colours(standard)
      return () => turn({ figure, colours, speed, clock: 'running' })
    })
  },
})

export const examples = {
  dqjccj_qh: { frequency1: '4', frequency2: '24', smallsize: '144', viewsize: '1366*768', shape: 'r' },
  dqjccj_sh: { frequency1: '1', frequency2: '24', smallsize: '144', viewsize: '1366*768', shape: 'r' },
  dqjccj_xz: { frequency1: '30', frequency2: '24', smallsize: '144' },
}
