import { expect, test } from 'vitest'
import { layCourse } from './course.ts'

test('the start and the goal are verges, with one to three lanes from verge to verge', () => {
  for (const goal of [15, 20, 25, 30, 35]) {
    for (let round = 0; round < 200; round++) {
      const course = layCourse(goal)
      expect(course.join('')).toMatch(/^(0(1|21|221))+$/)
      expect(course[goal]).toBe(0)
      // The screen must be full beyond the goal.
      expect(course.length).toBeGreaterThanOrEqual(goal + 7)
    }
  }
})
