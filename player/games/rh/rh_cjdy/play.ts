import type { Play } from '../../../../test/play.ts'
import { playNearToFar } from '../near-to-far.play.ts'

export default {
  ...playNearToFar(120),
  won: { right: 12, wrong: 0, target: 4, score: 168 },
  lost: { right: 0, wrong: 1, target: 4, score: 0 },
} satisfies Play
