import type { Direction } from '../shared/directions.ts'

export type Cell = readonly [column: number, row: number]

/** Where a thing ends that slides until it meets something: next to an obstacle, in the hole, or off the board, which is no cell. */
export function slide(from: Cell, direction: Direction, hole: Cell, obstacles: Cell[]) {
  const [dx, dy] = steps[direction]
  const ahead = ([column, row]: Cell) => {
    const [across, down] = [column - from[0], row - from[1]]
    const distance = across * dx + down * dy
    const inLine = dx ? down === 0 : across === 0
    return inLine && distance > 0 ? distance : Number.POSITIVE_INFINITY
  }
  const after = (distance: number): Cell => [from[0] + distance * dx, from[1] + distance * dy]

  const [toHole, toObstacle] = [ahead(hole), Math.min(...obstacles.map(ahead))]
  if (toHole < toObstacle) return { end: 'hole', cell: after(toHole) } as const
  if (toObstacle < Number.POSITIVE_INFINITY) return { end: 'obstacle', cell: after(toObstacle - 1) } as const
  return { end: 'off' } as const
}

const steps: Record<Direction, Cell> = { left: [-1, 0], right: [1, 0], up: [0, -1], down: [0, 1] }
