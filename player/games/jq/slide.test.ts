import { expect, test } from 'vitest'
import type { Direction } from '../shared/directions.ts'
import { type Cell, slide } from './slide.ts'

const level = { hole: [5, 3], obstacles: [{ cell: [8, 3] }] } satisfies Parameters<typeof slide>[2]

test.each<[Cell, Direction, unknown]>([
  [[0, 3], 'right', { end: 'hole', cell: [5, 3] }],
  [[12, 3], 'left', { end: 'obstacle', cell: [9, 3] }],
  [[9, 3], 'left', { end: 'obstacle', cell: [9, 3] }],
  [[8, 0], 'down', { end: 'obstacle', cell: [8, 2] }],
  [[5, 9], 'up', { end: 'hole', cell: [5, 3] }],
  [[2, 3], 'down', { end: 'off' }],
])('a slide from %j %s ends as %o', (from, direction, end) => {
  expect(slide(from, direction, level)).toEqual(end)
})

test('a slide stops in front of a hole that it could only enter in another direction', () => {
  expect(slide([0, 3], 'right', { ...level, opens: 'left' })).toEqual({ end: 'obstacle', cell: [4, 3] })
})
