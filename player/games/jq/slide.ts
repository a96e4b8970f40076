import type { Direction } from '../shared/directions.ts'

export type Cell = readonly [column: number, row: number]

export interface Level {
  hole: Cell
  /** The only direction that leads into the hole. If it's left out, every direction does. */
  opens?: Direction
  start: Cell
  obstacles: { cell: Cell }[]
}

/**
 * Where a slide ends: next to an obstacle, in the hole, or off the board, in no cell. A hole that doesn't open in this
 * direction is an obstacle.
 */
export function slide(from: Cell, direction: Direction, { hole, opens = direction, obstacles }: Omit<Level, 'start'>) {
  const [dx, dy] = steps[direction]
  const ahead = ([column, row]: Cell) => {
    const [across, down] = [column - from[0], row - from[1]]
    const distance = across * dx + down * dy
    const inLine = dx ? down === 0 : across === 0
    return inLine && distance > 0 ? distance : Number.POSITIVE_INFINITY
  }
  const after = (distance: number): Cell => [from[0] + distance * dx, from[1] + distance * dy]

  const toHole = ahead(hole)
  const way = Math.min(toHole, ...obstacles.map(({ cell }) => ahead(cell)))
  if (way === Number.POSITIVE_INFINITY) return { end: 'off' } as const
  if (way === toHole && direction === opens) return { end: 'hole', cell: after(way) } as const
  return { end: 'obstacle', cell: after(way - 1) } as const
}

const steps: Record<Direction, Cell> = { left: [-1, 0], right: [1, 0], up: [0, -1], down: [0, 1] }
