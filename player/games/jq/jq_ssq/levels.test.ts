import { expect, test } from 'vitest'
import { solvable } from '../slide.testing.ts'
import { levelsOf } from './levels.ts'

test('every level can be solved', () => {
  const counts = [1, 2, 3, 4, 5].map(precision => levelsOf(precision).filter(solvable).length)
  expect(counts).toEqual([1, 6, 6, 6, 6])
})
