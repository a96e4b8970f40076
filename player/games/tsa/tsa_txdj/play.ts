import type { Play } from '../../../../test/play.ts'
import { pressArrow } from '../../shared/press-arrow.play.ts'

interface Game {
  left: { x: number }
  right: { x: number }
  layer: { across: number }
}

export default {
  async win(player) {
    for (let figure = 0; figure < 3; figure++) {
      const steps = await player.game(({ left, right, layer }: Game) => (right.x - left.x) / 2 / layer.across)
      await player.page.keyboard.down('ArrowLeft')
      await player.run((steps / 60) * 1000)
      await player.page.keyboard.up('ArrowLeft')
      await pressArrow(player, 'up')
      await player.run(1000)
    }
  },
  lose: player => pressArrow(player, 'up'),
  won: { right: 3, wrong: 0, target: 3, score: 390 },
  lost: { right: 0, wrong: 1, target: 3, score: 0 },
  eyes: game => ({ left: [game.left], right: [game.right], both: [game.whole] }),
} satisfies Play
