import type { Play } from '../../../../test/play.ts'
import type { Outlines } from '../../../stage/files.ts'
import type { Box } from '../../shared/contact.ts'
import art from './art.ts'

interface Game {
  snake: { x: number; y: number; left: number; top: number }
  walls: Box[]
  height: number
}

const snakes = art['jx_cgs/jx_cgs2.json'].value() as Outlines

/** How high and how low a snake reaches between `from` and `to`, in design pixels of its picture. */
export function reach(precision: number, from: number, to: number) {
  let [top, bottom] = [Number.POSITIVE_INFINITY, Number.NEGATIVE_INFINITY]
  for (const { shape } of snakes[`jx_cgs${precision}`]) {
    for (let i = 0; i < shape.length; i += 2) {
      // Lengths in the file are twice their design size.
      const [x, y, nextX, nextY] = [0, 1, 2, 3].map(k => shape[(i + k) % shape.length] / 2)
      for (let share = 0; share < 1; share += 0.01) {
        const at = x + (nextX - x) * share
        if (at < from || at > to) continue
        top = Math.min(top, y + (nextY - y) * share)
        bottom = Math.max(bottom, y + (nextY - y) * share)
      }
    }
  }
  return { top, bottom }
}

export default {
  /** Drags the snake through the slit with an unsteady hand: its part inside the wall stays about in the middle. */
  async win(player) {
    const { snake, wall, height } = await player.game(({ snake: { x, y, left, top }, walls, height }: Game) => ({
      snake: { x, y, left, top },
      wall: walls[0],
      height,
    }))
    const design = height / 768
    const at = { x: snake.x, y: snake.y }
    await player.hold(at)
    for (let moved = 0; moved < 420; moved += 3) {
      const left = snake.left - moved * design
      const { top, bottom } = reach(1, (wall.left - left) / design, (wall.right - left) / design)
      const isWithin = top < bottom
      const middle = height / 2 - ((top + bottom) / 2) * design + snake.y - snake.top
      const y = isWithin ? middle + 5 * design * Math.sin(moved / 15) : at.y
      // A longer move would leave the snake behind.
      while (Math.abs(y - at.y) > 20) await player.move(Object.assign(at, { y: at.y + 20 * Math.sign(y - at.y) }))
      await player.move(Object.assign(at, { x: snake.x - moved * design, y }))
    }
    await player.letGo()
  },
  async lose(player) {
    for (let touch = 0; touch < 5; touch++) {
      const snake = await player.game(({ snake: { x, y } }: Game) => ({ x, y }))
      await player.drag(snake, { x: snake.x - 60, y: snake.y })
      await player.run(300)
    }
  },
  won: { right: 1, wrong: 0, u_time: 0, score: 600 },
  lost: { right: 0, wrong: 5, u_time: 0, score: 0 },
} satisfies Play
