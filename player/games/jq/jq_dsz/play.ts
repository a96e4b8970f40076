import type { Play } from '../../../../test/play.ts'
import type { Player } from '../../../../test/player.ts'

interface Game {
  circles: { whole: { x: number; y: number } }[]
}

/** The middles of the circles, in the order of their numbers. */
const circles = (player: Player) =>
  player.game((game: Game) => game.circles.map(({ whole }) => ({ x: whole.x, y: whole.y })).reverse())

export default {
  async win(player) {
    for (const circle of await circles(player)) await player.press(circle)
  },
  /** Presses a larger number where the next circle doesn't cover it. */
  async lose(player) {
    const [first, next, ...others] = await circles(player)
    await player.press(first)
    await player.press(others.find(({ x, y }) => Math.hypot(x - next.x, y - next.y) > 300)!)
  },
  won: { right: 15, wrong: 0, target: 15, score: 120 },
  lost: { right: 1, wrong: 1, target: 15, score: 3 },
} satisfies Play
