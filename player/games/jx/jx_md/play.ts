import type { Play } from '../../../../test/play.ts'
import type { Player } from '../../../../test/player.ts'

interface Game {
  flashing?: { dot: { sprite: { x: number; y: number } } }
}

const flashing = (player: Player) =>
  player.game(({ flashing }: Game) => flashing && { x: flashing.dot.sprite.x, y: flashing.dot.sprite.y })

export default {
  async win(player) {
    await player.run(2500)
    for (let dot = await flashing(player); dot; dot = await flashing(player)) {
      await player.press(dot)
      await player.run(300)
    }
  },
  lose: player => player.run(120_000),
  won: { right: 15, wrong: 0, remain: 0, score: 270 },
  lost: { right: 0, wrong: 0, remain: 15, score: 0 },
} satisfies Play
