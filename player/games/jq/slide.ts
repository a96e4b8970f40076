import type { Point } from '../../stage/actor.ts'
import type { Direction } from '../shared/directions.ts'

export type Cell = readonly [column: number, row: number]

/**
 * Where a thing ends that slides until it meets something: next to an obstacle, in the hole, or off the board, which is no
 * cell. A hole that opens another way is an obstacle.
 */
export function slide(from: Cell, direction: Direction, hole: Cell, obstacles: Cell[], opens = direction) {
  const [dx, dy] = steps[direction]
  const ahead = ([column, row]: Cell) => {
    const [across, down] = [column - from[0], row - from[1]]
    const distance = across * dx + down * dy
    const inLine = dx ? down === 0 : across === 0
    return inLine && distance > 0 ? distance : Number.POSITIVE_INFINITY
  }
  const after = (distance: number): Cell => [from[0] + distance * dx, from[1] + distance * dy]

  const toHole = ahead(hole)
  const way = Math.min(toHole, ...obstacles.map(ahead))
  if (way === Number.POSITIVE_INFINITY) return { end: 'off' } as const
  if (way === toHole && direction === opens) return { end: 'hole', cell: after(way) } as const
  return { end: 'obstacle', cell: after(way - 1) } as const
}

/** Where a thing that slides off the board leaves the layer. */
export const edge = ({ x, y }: Point, direction: Direction, { width, height }: { width: number; height: number }) =>
  ({ left: { x: 0, y }, right: { x: width, y }, up: { x, y: 0 }, down: { x, y: height } })[direction]

const steps: Record<Direction, Cell> = { left: [-1, 0], right: [1, 0], up: [0, -1], down: [0, 1] }
