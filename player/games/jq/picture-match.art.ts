import { panel } from '../../../art/boards.ts'
import { colours } from '../../../art/colours.ts'
import type { Brush } from '../../../art/drawing.ts'
import { box } from '../../../art/shapes.ts'
import type { Board } from './picture-match.ts'

/** A frame with a place for each picture, in two tones like a chessboard. */
export function drawBoard(g: Brush, { corner: [x, y], length, side }: Board, ground: string, tones: [string, string]) {
  const cell = length / side
  panel(g, x - 17, y - 17, length + 34, length + 34, { colour: ground, rim: colours.wood, radius: 29, border: 12 })
  for (let k = 0; k < side * side; k++) {
    const [column, row] = [k % side, Math.floor(k / side)]
    g.fillStyle = tones[(column + row) % 2]
    g.fill(box(x + column * cell, y + row * cell, cell, cell, 9))
  }
}
