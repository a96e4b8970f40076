import type { Play } from '../../../../test/play.ts'
import { pressArrow } from '../../shared/press-arrow.play.ts'

export default {
  win: player => pressArrow(player, 'right'),
  lose: player => pressArrow(player, 'up'),
  won: { right: 1, wrong: 0, move: 1, score: 500 },
  lost: { right: 0, wrong: 1, move: 1, score: 0 },
} satisfies Play
