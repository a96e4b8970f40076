import type { Point } from '../../../stage/actor.ts'

export type Segment = [from: Point, to: Point]

export const same = (a: Point, b: Point) => a.x === b.x && a.y === b.y

export const joins = ([a, b]: Segment, from: Point, to: Point) =>
  (same(a, from) && same(b, to)) || (same(a, to) && same(b, from))

/** Reads a drawing on a grid: "0,0 2,0 2,1" joins three points, column before row, and " / " begins another line. */
export const pathsOf = (drawing: string): Point[][] =>
  drawing.split(' / ').map(path =>
    path.split(' ').map(point => {
      const [x, y] = point.split(',').map(Number)
      return { x, y }
    }),
  )

export const segmentsOf = (drawing: string): Segment[] =>
  pathsOf(drawing).flatMap(path => path.slice(1).map((point, k): Segment => [path[k], point]))

/** The ends of all segments. A point in which several segments meet is listed once. */
export function endsOf(segments: Segment[]): Point[] {
  const ends = segments.flat()
  return ends.filter((point, k) => ends.findIndex(other => same(point, other)) === k)
}
