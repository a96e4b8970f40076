import type { Play } from '../../../../test/play.ts'
import { followBall, letPass } from '../../shared/linked-paddles.play.ts'

export default {
  win: followBall,
  lose: letPass,
  won: { right: 5, wrong: 0, target: 5, score: 90 },
  lost: { right: 0, wrong: 1, target: 5, score: 0 },
} satisfies Play
