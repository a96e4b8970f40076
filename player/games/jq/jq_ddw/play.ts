import type { Play } from '../../../../test/play.ts'
import type { Player } from '../../../../test/player.ts'

interface Game {
  targets: { sprite: { centerX: number; centerY: number } }[]
}

/** The middles of the targets that are left, the next one first. When a round begins, none covers another. */
const targets = (player: Player) =>
  player.game((game: Game) => game.targets.map(({ sprite }) => ({ x: sprite.centerX, y: sprite.centerY })))

export default {
  /** First presses a wrong target: it's counted, but the round goes on. */
  async win(player) {
    const [first, second, ...others] = await targets(player)
    for (const target of [second, first, second, ...others]) await player.press(target)
  },
  async lose(player) {
    const [first] = await targets(player)
    await player.press(first)
    await player.run(60_100)
  },
  async show(player) {
    for (;;) {
      const [next] = await targets(player)
      if (next) await player.press(next)
      await player.run(700)
    }
  },
  won: { right: 5, wrong: 1, target: 5, score: 95 },
  lost: { right: 1, wrong: 0, target: 5, score: 19 },
} satisfies Play
