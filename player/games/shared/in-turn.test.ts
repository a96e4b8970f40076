import { expect, test } from 'vitest'
import { inTurn } from './in-turn.ts'

test('every kind comes once in each run, the last one not at the beginning of the next', () => {
  const next = inTurn(10)
  let last: number | undefined
  for (let run = 0; run < 200; run++) {
    const kinds = Array.from({ length: 10 }, next)
    expect(new Set(kinds).size).toBe(10)
    expect([kinds[0], kinds[1], kinds[9]]).not.toContain(last)
    last = kinds[9]
  }
})
