import type { Play } from '../../../../test/play.ts'
import { pressArrow } from '../../shared/press-arrow.play.ts'

export default {
  async win(player) {
    for (const direction of ['right', 'down', 'left', 'up', 'right'] as const) {
      await pressArrow(player, direction)
      await player.run(2500)
    }
  },
  lose: player => pressArrow(player, 'up'),
  won: { right: 1, wrong: 0, move: 5, score: 500 },
  lost: { right: 0, wrong: 1, move: 1, score: 0 },
} satisfies Play
