import { expect, test } from 'vitest'
import { deal } from './deal.ts'

test.each([3, 4, 5, 6])('a board of %i rows has each level in equal number, and no finished line', size => {
  for (let time = 0; time < 40; time++) {
    // Every fourth board is dealt without shifts: if `deal` then changed nothing, each row would be finished.
    const levels = deal(size, time % 4)
    const all = [...Array(size).keys()]
    for (const k of all) {
      expect(levels.filter(level => level === k)).toHaveLength(size)
      expect(new Set(all.map(other => levels[k * size + other])).size).toBeGreaterThan(1)
      expect(new Set(all.map(other => levels[other * size + k])).size).toBeGreaterThan(1)
    }
  }
})
