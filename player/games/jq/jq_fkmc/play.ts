import type { Play } from '../../../../test/play.ts'
import type { Player } from '../../../../test/player.ts'
import type { Point } from '../../../stage/actor.ts'

interface Game {
  flies: Set<Point>
}

const flies = (player: Player) => player.game((game: Game) => [...game.flies].map(({ x, y }) => ({ x, y })))

export default {
  /** Two flies reach the flower, the others are swatted before. */
  async win(player) {
    await player.run(3000)
    for (let left = 8; left > 2; left--) await player.press((await flies(player))[0])
    await player.run(4000)
  },
  /** One fly is swatted; the third that arrives ends the round. */
  async lose(player) {
    await player.run(3000)
    await player.press((await flies(player))[0])
    await player.run(4000)
  },
  won: { right: 6, wrong: 2, target: 6, score: 32 },
  lost: { right: 1, wrong: 3, target: 6, score: 0 },
} satisfies Play
