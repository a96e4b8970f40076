import type { Play } from '../../../../test/play.ts'
import type { Player } from '../../../../test/player.ts'

interface Game {
  onItsWay: { pair: { x: number; y: number; leftEye: { width: number; height: number } }; inLine: boolean }[]
  round: { live: boolean }
}

/** The middle of a box on the belt that's in line, or isn't. */
const box = (player: Player, wanted: 'in line' | 'odd') =>
  player.game(
    wanted === 'odd'
      ? (game: Game) => {
          const found = game.onItsWay.find(({ inLine }) => !inLine)?.pair
          return found && { x: found.x - found.leftEye.width / 2, y: found.y - found.leftEye.height / 2 }
        }
      : (game: Game) => {
          const found = game.onItsWay.find(({ inLine }) => inLine)?.pair
          return found && { x: found.x - found.leftEye.width / 2, y: found.y - found.leftEye.height / 2 }
        },
  )

export default {
  async win(player) {
    while (await player.game((game: Game) => game.round.live)) {
      await player.run(1000)
      const odd = await box(player, 'odd')
      if (odd) await player.press(odd)
    }
  },
  async lose(player) {
    for (let click = 0; click < 2; click++) {
      await player.run(3500)
      await player.press((await box(player, 'in line'))!)
      await player.run(500)
    }
  },
  won: { right: 12, wrong: 0, target: 11, score: 300 },
  lost: { right: 0, wrong: 2, target: 11, score: 0 },
  eyes: game => ({
    left: [game.sample.leftEye],
    right: [game.sample.rightEye],
    both: [game.sampleFrame],
  }),
} satisfies Play
