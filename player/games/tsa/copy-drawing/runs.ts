import type { Point } from '../../../stage/actor.ts'
import { joins, type Segment } from '../../shared/joined-dots/lines.ts'

/** The lines that a stroke between two dots draws: a single one, or several end to end that reach just as far. */
export function drawnBy(rest: Segment[], from: Point, to: Point): Segment[] {
  const exact = rest.find(line => joins(line, from, to))
  if (exact) return [exact]

  const [dx, dy] = [to.x - from.x, to.y - from.y]
  const isStraight = !dx || !dy || Math.abs(dx) === Math.abs(dy)
  if (!isStraight) return []
  const isOnStroke = ({ x, y }: Point) =>
    (x - from.x) * dy === (y - from.y) * dx && (x - from.x) * (x - to.x) <= 0 && (y - from.y) * (y - to.y) <= 0
  const run = rest.filter(line => line.every(isOnStroke))

  const steps = ({ x, y }: Point) => Math.max(Math.abs(x - from.x), Math.abs(y - from.y))
  const ends = run.flat().map(steps)
  const inOrder = [0, ...ends.sort((a, b) => a - b), steps(to)]
  const isWhole = inOrder.every((end, k) => end === inOrder[k - (k % 2)])
  return isWhole ? run : []
}
