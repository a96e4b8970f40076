import type { Direction } from '../shared/directions.ts'
import { type Cell, slide } from './slide.ts'

interface Level {
  hole: Cell
  opens?: Direction
  start: Cell
  obstacles: { cell: Cell }[]
}

/** For tests: whether some slides lead to the hole. */
export function solvable({ hole, opens, start, obstacles }: Level) {
  const reached: Cell[] = [start]
  const cells = obstacles.map(({ cell }) => cell)
  for (const from of reached) {
    for (const direction of ['left', 'right', 'up', 'down'] as const) {
      const { end, cell } = slide(from, direction, hole, cells, opens)
      if (end === 'hole') return true
      if (end === 'obstacle' && !reached.some(one => String(one) === String(cell))) reached.push(cell)
    }
  }
  return false
}
