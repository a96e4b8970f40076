import type { Play } from '../../../../test/play.ts'
import type { Player } from '../../../../test/player.ts'

interface Game {
  eggs: Set<{ centerX: number; centerY: number }>
}

const eggs = (player: Player) =>
  player.game((game: Game) => [...game.eggs].map(({ centerX, centerY }) => ({ x: centerX, y: centerY })))

export default {
  async win(player) {
    for (const egg of await eggs(player)) await player.press(egg)
  },
  /** Hits only two eggs: the second press on the first egg counts for nothing. */
  async lose(player) {
    const [first, second] = await eggs(player)
    for (const egg of [first, first, second]) await player.press(egg)
    await player.run(60_100)
  },
  won: { right: 60, target: 60, score: 480 },
  lost: { right: 2, target: 60, score: 16 },
} satisfies Play
