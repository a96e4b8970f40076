import type { Play } from '../../../../test/play.ts'
import type { Player } from '../../../../test/player.ts'

interface Game {
  animal: { centerX: number; centerY: number; top: number }
}

/** Photographs the animal's middle, or a place just above the animal. */
async function shoot(player: Player, hits: boolean) {
  const { x, y, top } = await player.game(({ animal }: Game) => ({
    x: animal.centerX,
    y: animal.centerY,
    top: animal.top,
  }))
  await player.press({ x, y: hits ? y : top - 5 })
}

export default {
  async win(player) {
    for (let k = 0; k < 6; k++) {
      await shoot(player, true)
      await player.run(1100)
    }
    await player.run(53_000)
  },
  async lose(player) {
    await shoot(player, false)
    await player.run(59_000)
  },
  won: { right: 6, wrong: 0, target: 400, score: 420 },
  lost: { right: 0, wrong: 1, target: 400, score: 0 },
  eyes: game => ({ left: [game.finder], right: [game.animal], both: [] }),
} satisfies Play
