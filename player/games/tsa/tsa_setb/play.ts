import type { Play } from '../../../../test/play.ts'
import { playNumberTable } from '../../shared/number-table/number-table.play.ts'

export default {
  ...playNumberTable,
  won: { right: 9, wrong: 0, target: 9, chance: 1, score: 270 },
  /** The report tells of the table on which most numbers were found, and of all wrong presses. */
  lost: { right: 2, wrong: 4, target: 9, chance: 3, score: 0 },
  eyes: game => {
    const seenBy = (eye: string) => game.table.numbers.find((number: { eye: string }) => number.eye === eye)
    return { left: [seenBy('left')], right: [seenBy('right')], both: [] }
  },
} satisfies Play
