import { expect, test } from 'vitest'
import { reach } from './play.ts'
import { slits, THICKER } from './slits.ts'

/** In design pixels, to both sides: how far an unsteady hand strays. */
const STRAY = 5

test.each([1, 2, 3, 4, 5])('the snake of precision %i fits through its slit if it follows its bends', precision => {
  const slit = slits[precision - 1]
  const thick = THICKER * precision
  const height = (from: number, to: number) => {
    const { top, bottom } = reach(precision, from, to)
    return bottom - top
  }
  for (let x = 0; x < 400 - thick; x += 4) expect(height(x, x + thick)).toBeLessThan(slit - 2 * STRAY)
  expect(height(0, 400)).toBeGreaterThan(slit)
})
