import { bitmap, type Context, disc, fill } from './framework/paint.ts'
import { dichoptic } from './framework/pattern.ts'
import { discBoard, type Tiles } from './shared/disc-board.ts'

/** Dots on every second vertex of the board. In each quarter of it two of these vertices stay empty. */
const dots: Tiles = ([a, b], side) => {
  const paint = (g: Context) => {
    fill(g, a, [0, 0, side, side])
    disc(g, b, side / 2, side / 2, side / 4)
  }
  const dot = bitmap(side, side, paint, [a, b])
  const empty = ['9,3', '3,9']
  return (column, row) => ((column + row) % 2 || empty.includes(`${column},${row}`) ? undefined : dot)
}

const { counterphases, cycles, turns } = discBoard(dots)

export default dichoptic({ qpgykspcj_qh: counterphases, qpgykspcj_sh: cycles, qpgykspcj_xz: turns })

const board = { frequency2: '40', smalldiameter: '9', shape: 'c' }

export const examples = {
  qpgykspcj_qh: { ...board, frequency1: '4' },
  qpgykspcj_sh: { ...board, frequency1: '1' },
  qpgykspcj_xz: { ...board, frequency1: '30', section: { direction: 'r' } },
}
