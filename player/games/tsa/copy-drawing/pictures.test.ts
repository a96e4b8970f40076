import { expect, it } from 'vitest'
import type { Point } from '../../../stage/actor.ts'
import { endsOf, joins, type Segment, segmentsOf } from '../../shared/joined-dots/lines.ts'
import { pictures } from './pictures.ts'
import { drawnBy } from './runs.ts'

/** For each picture the grid, and how many lines and dots there are. */
const counts = [
  [4, 6, 5],
  [4, 10, 8],
  [4, 9, 7],
  [5, 14, 12],
  [5, 14, 11],
  [5, 16, 12],
  [7, 25, 22],
  [7, 20, 18],
  [7, 26, 26],
  [9, 33, 28],
  [9, 44, 37],
  [9, 32, 27],
  [9, 53, 47],
  [9, 38, 32],
  [9, 51, 46],
]

const cross = (a: Point, b: Point, c: Point) => (b.x - a.x) * (c.y - a.y) - (b.y - a.y) * (c.x - a.x)
const isBetween = ([a, b]: Segment, c: Point) =>
  cross(a, b, c) === 0 && (c.x - a.x) * (c.x - b.x) + (c.y - a.y) * (c.y - b.y) < 0

it('every drawing has its number of lines and dots, fits its grid, and hides no dot in a line', () => {
  const found = pictures.map(({ grid, lines }) => [grid, segmentsOf(lines).length, endsOf(segmentsOf(lines)).length])
  expect(found).toEqual(counts)
  for (const [number, { grid, lines }] of pictures.entries()) {
    const segments = segmentsOf(lines)
    const dots = endsOf(segments)
    const isOutside = ({ x, y }: Point) => Math.min(x, y) < -1 || Math.max(x, y) > grid
    expect(dots.filter(isOutside), `outside ${number}`).toEqual([])
    const twice = segments.filter((one, k) => segments.findIndex(other => joins(other, ...one)) !== k)
    expect(twice, `twice in ${number}`).toEqual([])
    const covered = segments.filter(line => dots.some(dot => isBetween(line, dot)))
    expect(covered, `over a dot in ${number}`).toEqual([])
  }
})

it('lines that go straight on can be drawn in one go', () => {
  for (const { lines } of pictures) {
    const segments = segmentsOf(lines)
    for (const [a, b] of segments.flatMap(([a, b]): Segment[] => [
      [a, b],
      [b, a],
    ])) {
      for (const next of segments) {
        const end = next.find(other => isBetween([a, other], b) && joins(next, b, other))
        if (end) expect(drawnBy(segments, a, end)).toHaveLength(2)
      }
    }
  }
})

it('a stroke draws the line between two dots, or several lines end to end, but none across a gap', () => {
  const [ab, bc, cd, steep] = segmentsOf('0,0 1,1 / 3,3 1,1 / 3,3 4,4 / 0,0 1,3')
  const all = [ab, bc, cd, steep]
  const at = (k: number) => ({ x: k, y: k })
  expect(drawnBy(all, at(3), at(1))).toEqual([bc])
  expect(drawnBy(all, at(4), at(0))).toEqual([ab, bc, cd])
  expect(drawnBy([ab, cd], at(0), at(4))).toEqual([])
  expect(drawnBy(all, at(0), at(5))).toEqual([])
  expect(drawnBy(all, at(0), at(2))).toEqual([])
  expect(drawnBy(all, { x: 0, y: 0 }, { x: 1, y: 3 })).toEqual([steep])
  expect(drawnBy(all, { x: 0, y: 0 }, { x: 2, y: 6 })).toEqual([])
})
