import type { Play } from '../../../../test/play.ts'
import { evade, touch } from '../../shared/dodge/dodge.play.ts'

export default {
  win: evade,
  lose: touch,
  won: { target: 30, u_time: 30, score: 420 },
  lost: { target: 30, u_time: 0, score: 14 },
} satisfies Play
