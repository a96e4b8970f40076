import type { Play } from '../../../../test/play.ts'
import type { Player } from '../../../../test/player.ts'

interface Game {
  circles: { whole: { x: number; y: number } }[]
}

/** Where the circles lie, from the smallest number on. */
const circles = (player: Player) =>
  player.game((game: Game) => game.circles.map(({ whole }) => ({ x: whole.x, y: whole.y })))

export default {
  async win(player) {
    const [first, second, ...others] = await circles(player)
    for (const circle of [first, second, others[5], ...others]) await player.press(circle)
  },
  /** Places all numbers but one, and lets time run out. */
  async lose(player) {
    for (const circle of (await circles(player)).slice(0, 11)) await player.press(circle)
    await player.run(32_100)
  },
  won: { right: 12, wrong: 1, target: 12, score: 230 },
  lost: { right: 11, wrong: 0, target: 12, score: 220 },
} satisfies Play
