import type { Play } from '../../../../test/play.ts'
import { playNumberTable } from '../../shared/number-table/number-table.play.ts'

export default {
  ...playNumberTable,
  won: { right: 9, wrong: 0, target: 9, chance: 1, score: 270 },
  /** The report has only the round's best table, on which most numbers were found. */
  lost: { right: 2, wrong: 2, target: 9, chance: 3, score: 0 },
} satisfies Play
