import type { Play } from '../../../../test/play.ts'
import { evade, touch } from '../../shared/dodge/dodge.play.ts'

export default {
  win: evade,
  lose: touch,
  won: { target: 30, u_time: 31, score: 434 },
  lost: { target: 30, u_time: 0, score: 0 },
  eyes: game => ({ left: [game.mine], right: game.others, both: [game.layer.scene.actors[0]] }),
} satisfies Play
