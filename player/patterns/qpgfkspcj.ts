import { hairline } from './framework/motion.ts'
import { bitmap, fill } from './framework/paint.ts'
import { dichoptic } from './framework/pattern.ts'
import { discBoard, type Tiles } from './shared/disc-board.ts'

/** A thin cross on each vertex, in both colours in turn. */
const crosses: Tiles = ([a, b], side) => {
  const thin = hairline()
  const cross = (lines: string, ground: string) =>
    bitmap(side, side, g => {
      const half = side / 2
      fill(g, ground, [0, 0, side, side])
      // Where the cross's lines meet, each line shifts sideways by its own width.
      fill(g, lines, [half, 0, thin, half], [half - thin, half, thin, half])
      fill(g, lines, [0, half, half, thin], [half, half - thin, half, thin])
    })
  const [even, odd] = [cross(b, a), cross(a, b)]
  return (column, row) => ((column + row) % 2 ? odd : even)
}

const { counterphases, cycles, turns } = discBoard(crosses)

export default dichoptic({ qpgfkspcj_qh: counterphases, qpgfkspcj_sh: cycles, qpgfkspcj_xz: turns })

const board = { frequency2: '40', smalldiameter: '9', shape: 'c' }

export const examples = {
  qpgfkspcj_qh: { ...board, frequency1: '4' },
  qpgfkspcj_sh: { ...board, frequency1: '1' },
  qpgfkspcj_xz: { ...board, frequency1: '30', section: { direction: 'r' } },
}
