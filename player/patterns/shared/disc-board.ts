import { type Colours, counterphase, standard, standardCycle } from '../framework/colours.ts'
import { byTraining, perSecond, sense, slowed, swap, turn } from '../framework/motion.ts'
import { bitmap, composed, fill, quarters, tiled } from '../framework/paint.ts'
import type { PatternRules } from '../framework/pattern.ts'
import { type PatternReader, size } from '../framework/reader.ts'

/** The square tile of that side on a vertex of the board, counted from the middle. None where it stays empty. */
export type Tiles = (colours: Colours, side: number) => (column: number, row: number) => OffscreenCanvas | undefined

/** A checkerboard around a cell in the middle, with small tiles on its vertices within a disc. */
function board(prescription: PatternReader, layer: { width: number; height: number }, tiles: Tiles) {
  const cell = size(prescription.whole('frequency2'), 'frequency2')
  const asked = prescription.whole('smalldiameter')
  const radius = (asked % 2 ? asked : asked - 1) / 2
  const reach = Math.round(0.35 * cell)

  const figure = (colours: Colours) => {
    const [a, b] = colours
    const checkers = bitmap(2 * cell, 2 * cell, g => {
      fill(g, a, [0, 0, 2 * cell, 2 * cell])
      fill(g, b, [cell, 0, cell, cell], [0, cell, cell, cell])
    })
    const ground = tiled(checkers, -cell / 2, -cell / 2)
    const tile = tiles(colours, 2 * reach)
    // An even number of pixels around the cell in the middle, so that all edges lie between pixels.
    const [width, height] = [layer.width, layer.height].map(length => 2 * Math.ceil(length / 2) + cell)
    return composed(width, height, g => {
      ground(g)
      quarters(g, () => {
        for (let row = 0; row <= radius + 1; row++) {
          for (let column = 0; column <= radius + 1; column++) {
            const image = Math.hypot(column - 0.15, row - 0.15) < radius && tile(column, row)
            if (image) g.drawImage(image, (column + 0.5) * cell - reach, (row + 0.5) * cell - reach)
          }
        }
      })
    })
  }
  return { figure, disc: prescription.lowerCase('shape') === 'c' }
}

/** The three ways in which such a board moves. */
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
    const look = board(prescription, layer, tiles)
    return prescription.sections('whole', section => {
      const speed = slowed(frequency) * sense(section.lowerCase('direction'))
      const colours = section.colours(standard)
      return () => turn({ ...look, colours, speed, clock: 'running' })
    })
  }

  return { counterphases, cycles, turns }
}
