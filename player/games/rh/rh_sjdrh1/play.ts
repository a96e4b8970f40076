import type { Play } from '../../../../test/play.ts'
import { playWhichWay } from '../dots/which-way.play.ts'

export default {
  ...playWhichWay(180),
  won: { wrong: 1 },
  lost: { right: 1, wrong: 0, score: 18 },
} satisfies Play
