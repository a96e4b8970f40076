import { expect, test } from 'vitest'
import { Drawing } from '../../stage/actor.ts'
import { boxFigure, disc, type Figure, outlineOf, touch } from './outlines.ts'

const box = (left: number, top: number, width: number, height: number) =>
  boxFigure({ left, top, right: left + width, bottom: top + height })

/** A cup, open at the top: 100 × 100 with walls 10 thick. */
const cup: Figure = {
  parts: [[0, 0, 10, 0, 10, 90, 90, 90, 90, 0, 100, 0, 100, 100, 0, 100]].map(flat =>
    Array.from({ length: flat.length / 2 }, (_, i) => ({ x: flat[2 * i], y: flat[2 * i + 1] })),
  ),
}

test.each<[string, Figure, Figure, { x: number; y: number }, boolean]>([
  ['a disc over a corner touches the box', disc({ x: -5, y: -5 }, 10), box(0, 0, 20, 20), { x: 0, y: 0 }, true],
  ['a disc beside a corner does not touch it', disc({ x: -8, y: -8 }, 10), box(0, 0, 20, 20), { x: 0, y: 0 }, false],
  ['a disc within a box touches it', disc({ x: 50, y: 50 }, 5), box(0, 0, 100, 100), { x: 0, y: 0 }, true],
  ['a disc that jumped over a wall touched it', disc({ x: 60, y: 50 }, 5), box(0, 0, 10, 100), { x: 100, y: 0 }, true],
  ['a disc stopping before a wall misses it', disc({ x: 60, y: 50 }, 5), box(0, 0, 10, 100), { x: -100, y: 0 }, false],
  ['a box that jumped over a point touched it', box(40, 0, 20, 20), disc({ x: 0, y: 10 }, 1), { x: 100, y: 0 }, true],
  ['a disc in the hollow of a cup does not touch it', disc({ x: 50, y: 50 }, 30), cup, { x: 0, y: 30 }, false],
  ['a disc too wide for the cup touches it', disc({ x: 50, y: 50 }, 41), cup, { x: 0, y: 0 }, true],
])('%s', (_, a, b, way, touches) => {
  expect(touch(a, b, way)).toBe(touches)
})

test('an outline stands as its picture does: turned, mirrored, about its anchor', () => {
  const picture = new Drawing(100, 40, () => {}, { x: 200, y: 100, anchor: 0.5, scaleX: -1, angle: 90 })
  const [[corner]] = outlineOf([{ shape: [0, 0, 100, 0, 100, 40] }], picture).parts
  expect(Math.round(corner.x)).toBe(220)
  expect(Math.round(corner.y)).toBe(150)
})
