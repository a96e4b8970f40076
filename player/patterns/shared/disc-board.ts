import { type Colours, counterphase, standard, standardCycle } from '../framework/colours.ts'
import { byTraining, perSecond, sense, slowed, swap, turn } from '../framework/motion.ts'
import { type Area, bitmap, checkered, composed, fill, quarters, stacked, tiled } from '../framework/paint.ts'
import type { PatternRules } from '../framework/pattern.ts'
import { type PatternReader, size } from '../framework/reader.ts'

/** Gives the square tile for a vertex of the board, counted from the middle, or none if the vertex stays empty. */
export type Tiles = (colours: Colours, side: number) => (column: number, row: number) => OffscreenCanvas | undefined

/** A chequerboard with a cell in its middle. Within a disc, small tiles lie on the corners where cells meet. */
function board(prescription: PatternReader, layer: Area, tiles: Tiles) {
  const cell = size(prescription.whole('frequency2'), 'frequency2')
  const asked = prescription.whole('smalldiameter')
  const diameter = asked % 2 ? asked : asked - 1
  const reach = Math.round(0.35 * cell)

  const square = (colour: string) => bitmap(cell, cell, g => fill(g, colour, [0, 0, cell, cell]))
  const checkers = ([a, b]: Colours) => tiled(checkered(square(a), square(b)), -cell / 2, -cell / 2)

  const disc = (colours: Colours) => {
    const tile = tiles(colours, 2 * reach)
    // Enough cells for the disc, or for the layer if that's less. An odd number makes them begin on whole pixels.
    const side = cell * Math.min(diameter + 2, 2 * Math.ceil(layer.width / cell / 2) + 1)
    return composed(side, side, g =>
      quarters(g, () => {
        for (let row = 0; row <= diameter / 2 + 1; row++) {
          for (let column = 0; column <= diameter / 2 + 1; column++) {
            const image = Math.hypot(column - 0.15, row - 0.15) < diameter / 2 && tile(column, row)
            if (image) g.drawImage(image, (column + 0.5) * cell - reach, (row + 0.5) * cell - reach)
          }
        }
      }),
    )
  }

  return {
    cell,
    figure: (colours: Colours) => (diameter > 0 ? stacked(checkers(colours), disc(colours)) : checkers(colours)),
    disc: prescription.lowerCase('shape') === 'c',
  }
}

/** Three motions for a board with these tiles: its colours swap, they go through a cycle, or the board turns. */
export function discBoard(tiles: Tiles) {
  const counterphases: PatternRules = (prescription, layer) => {
    const period = perSecond(prescription.whole('frequency1'))
    const look = board(prescription, layer, tiles)
    return prescription.sections('whole', section => {
      const colours = counterphase(section.colours(standard))
      return () => swap({ ...look, colours, period, sectionEnds: 'with a change' })
    })
  }

  const cycles: PatternRules = (prescription, layer) => {
    const period = byTraining(prescription.number('frequency1'))
    const look = board(prescription, layer, tiles)
    return prescription.sections('whole', section => {
      const colours = section.cycle(standardCycle)
      return () => swap({ ...look, colours, period, sectionEnds: 'with a change' })
    })
  }

  const turns: PatternRules = (prescription, layer) => {
    const frequency = prescription.whole('frequency1')
    const { cell, ...look } = board(prescription, layer, tiles)
    // Without a disc the board is hardly larger than the layer, so while it turns, it leaves the layer's corners empty.
    const figure = (colours: Colours) =>
      look.disc ? look.figure(colours) : composed(layer.width + cell, layer.height + cell, look.figure(colours))
    return prescription.sections('whole', section => {
      const speed = slowed(frequency) * sense(section.lowerCase('direction'))
      const colours = section.colours(standard)
      return () => turn({ ...look, figure, colours, speed, clock: 'running' })
    })
  }

  return { counterphases, cycles, turns }
}
