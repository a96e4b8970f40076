import type { Play } from '../../../../test/play.ts'
import type { Player } from '../../../../test/player.ts'

interface Game {
  onItsWay: { pair: { x: number; y: number; leftEye: { width: number; height: number } }; inLine: boolean }[]
  round: { live: boolean }
}

/** The middles of the boxes, and whether they're in line. */
const boxes = (player: Player) =>
  player.game(({ onItsWay }: Game) =>
    onItsWay.map(({ pair: { x, y, leftEye }, inLine }) => ({
      x: x - leftEye.width / 2,
      y: y - leftEye.height / 2,
      inLine,
    })),
  )

export default {
  async win(player) {
    while (await player.game((game: Game) => game.round.live)) {
      await player.run(1000)
      const odd = (await boxes(player)).find(({ inLine }) => !inLine)
      if (odd) await player.press(odd)
    }
  },
  async lose(player) {
    for (let click = 0; click < 2; click++) {
      await player.run(3500)
      await player.press((await boxes(player)).find(({ inLine }) => inLine)!)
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
