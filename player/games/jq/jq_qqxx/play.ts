import type { Play } from '../../../../test/play.ts'
import type { Player } from '../../../../test/player.ts'
import type { Sprite } from '../../../stage/actor.ts'

interface Game {
  bear: Sprite
  bats: Set<Sprite>
  round: { live: boolean }
}

/** The bear, and the next bat that comes near it. */
const look = (player: Player) =>
  player.game(({ bear, bats, round }: Game) => {
    const bat = [...bats].find(({ left, right }) => right > bear.left && left < bear.right + 300)
    return { live: round.live, y: bear.y, height: bear.height, bat: bat && { top: bat.top, bottom: bat.bottom } }
  })

export default {
  /** Flies above a bat that comes in low, below one that comes in high. */
  async win(player) {
    for (;;) {
      const { live, y, height, bat } = await look(player)
      if (!live) return
      const wanted = !bat ? 130 : bat.top > height + 40 ? bat.top - height - 40 : bat.bottom + 20
      if (y > wanted) await player.press({ x: 500, y: 300 })
      else await player.run(150)
    }
  },
  async lose(player) {
    await player.press({ x: 500, y: 300 })
    await player.run(4500)
  },
  won: { target: 3 },
  lost: { right: 0, wrong: 0, target: 3, score: 0 },
} satisfies Play
