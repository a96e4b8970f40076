import { expect, test } from 'vitest'
import { cornersOf, levels } from './mazes.ts'
import { pipeOf, wallsOf } from './walls.ts'

/** How far the ball's and a block's solid parts reach from their middles, in design pixels. */
const sizes = (number: number) => (number > 9 ? { ball: 8, block: 7.3 } : { ball: 15, block: 13 })

test.each(levels.map((level, k) => ({ number: k + 1, level })))(
  'maze $number: the ball gets to the star, past its blocks',
  ({ number, level }) => {
    const { ball, block } = sizes(number)
    const walls = wallsOf(number)
    const isFree = (x: number, y: number, reach: number) =>
      !walls.some(
        ({ left, right, top, bottom }) =>
          x + reach > left && x - reach < right && y + reach > top && y - reach < bottom,
      )

    const corners = cornersOf(level)
    for (const [k, [x1, y1]] of corners.slice(1).entries()) {
      const [x0, y0] = corners[k]
      for (let share = 0; share <= 1; share += 0.05) {
        expect(isFree(x0 + share * (x1 - x0), y0 + share * (y1 - y0), ball + 2), `on the way to ${x1}, ${y1}`).toBe(
          true,
        )
      }
    }
    expect(Math.hypot(corners.at(-1)![0] - level.star[0], corners.at(-1)![1] - level.star[1])).toBeLessThan(12)

    for (const { x, y, upright } of level.blocks) {
      expect(isFree(x, y, block)).toBe(true)
      let room = 0
      for (const way of [-1, 1]) {
        for (
          let far = 0;
          far < 300 && isFree(x + (upright ? 0 : way * far), y + (upright ? way * far : 0), block);
          far++
        )
          room++
      }
      expect(room, 'stays within its pipe').toBeLessThan(pipeOf(number))
      // A block moves there and back, a pixel on each step. For at least 20 steps it must leave room for the ball.
      const open = 2 * (pipeOf(number) - 2 * (block + ball))
      expect(open, 'steps during which the ball has room').toBeGreaterThanOrEqual(20)
    }
  },
)
