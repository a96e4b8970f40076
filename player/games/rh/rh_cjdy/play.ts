import type { Play } from '../../../../test/play.ts'
import type { Player } from '../../../../test/player.ts'

interface Game {
  left: { x: number; y: number }[]
}

const places = (player: Player) => player.game((game: Game) => game.left.map(({ x, y }) => ({ x, y })))

export default {
  async win(player) {
    for (let click = 0; click < 12; click++) {
      await player.press((await places(player))[0])
      await player.run(100)
    }
  },
  async lose(player) {
    await player.press((await places(player))[3])
    await player.run(120_000)
  },
  won: { right: 12, wrong: 0, target: 4, score: 168 },
  lost: { right: 0, wrong: 1, target: 4, score: 0 },
  eyes: game => ({ left: [game.left[0].leftEye], right: [game.left[0].rightEye], both: [] }),
} satisfies Play
