import type { Point } from './drawing.ts'

const between = ([ax, ay]: Point, [bx, by]: Point, share: number): Point => [
  ax + (bx - ax) * share,
  ay + (by - ay) * share,
]

const apart = ([ax, ay]: Point, [bx, by]: Point) => Math.hypot(bx - ax, by - ay)

/** Rounds a line's corners. Each curve begins and ends at the distance `bend` from its corner. */
export const winding = (corners: Point[], bend: number): Point[] =>
  corners.flatMap((corner, k) => {
    const [before, behind] = [corners[k - 1], corners[k + 1]]
    if (!before || !behind) return [corner]
    const from = between(corner, before, bend / apart(corner, before))
    const to = between(corner, behind, bend / apart(corner, behind))
    return Array.from({ length: 13 }, (_, i) =>
      between(between(from, corner, i / 12), between(corner, to, i / 12), i / 12),
    )
  })

/** A band along a line. `from` and `to` say how far to the right of the line its edges are, below 0 to the left. */
export function band(line: Point[], from: (at: Point) => number, to: (at: Point) => number): Point[] {
  const beside = (aside: (at: Point) => number) =>
    line.map((point, k): Point => {
      const [before, behind] = [line[k - 1] ?? point, line[k + 1] ?? point]
      const share = aside(point) / apart(before, behind)
      return [point[0] - (behind[1] - before[1]) * share, point[1] + (behind[0] - before[0]) * share]
    })
  return [...beside(from), ...beside(to).reverse()]
}
