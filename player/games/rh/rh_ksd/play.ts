import type { Play } from '../../../../test/play.ts'
import { playNearToFar } from '../near-to-far.play.ts'

export default {
  ...playNearToFar(180),
  won: { right: 12, wrong: 0, target: 8, score: 120 },
  lost: { right: 0, wrong: 1, target: 8, score: 0 },
} satisfies Play
