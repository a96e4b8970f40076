import type { Play } from '../../../../test/play.ts'
import { eyes, fillRows, pileUp } from '../../shared/falling-blocks/fill-rows.ts'

export default {
  win: fillRows,
  lose: pileUp,
  won: { target: 3 },
  lost: { right: 0, target: 3, score: 0 },
  eyes,
} satisfies Play
