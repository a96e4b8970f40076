import type { Play } from '../../../../test/play.ts'
import type { Player } from '../../../../test/player.ts'

interface Game {
  copies: { x: number; y: number }[]
}

/** Where the copies are, the farthest first. */
const places = (player: Player) => player.game((game: Game) => game.copies.map(({ x, y }) => ({ x, y })))

export default {
  async win(player) {
    for (let click = 0; click < 3; click++) {
      await player.press((await places(player)).at(-1)!)
      await player.run(300)
    }
  },
  async lose(player) {
    await player.press((await places(player)).at(-1)!)
    await player.run(300)
    await player.press((await places(player))[0])
    await player.run(240_000)
  },
  won: { right: 3, wrong: 0, target: 3, score: 135 },
  lost: { right: 1, wrong: 1, target: 3, score: 43 },
  eyes: ({ copies }) => ({
    left: [copies[1].leftEye],
    right: [copies[1].rightEye],
    both: [],
    nearestFirst: [...copies].reverse(),
  }),
} satisfies Play
