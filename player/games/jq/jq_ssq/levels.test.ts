import { expect, test } from 'vitest'
import { type Cell, slide } from '../slide.ts'
import { type Level, levelsOf } from './levels.ts'

function solvable({ hole, start, obstacles }: Level) {
  const reached: Cell[] = [start]
  for (const from of reached) {
    for (const direction of ['left', 'right', 'up', 'down'] as const) {
      const { end, cell } = slide(
        from,
        direction,
        hole,
        obstacles.map(({ cell }) => cell),
      )
      if (end === 'hole') return true
      if (end === 'obstacle' && !reached.some(one => String(one) === String(cell))) reached.push(cell)
    }
  }
  return false
}

test('every level can be solved', () => {
  const counts = [1, 2, 3, 4, 5].map(precision => levelsOf(precision).filter(solvable).length)
  expect(counts).toEqual([1, 6, 6, 6, 6])
})
