import type { Play } from '../../../../test/play.ts'
import { numbers } from '../../shared/number-table/play.ts'

export default {
  async win(player) {
    for (const number of await numbers(player)) await player.press(number)
  },
  /** The report tells of the table on which most numbers were found, and of all wrong presses. */
  async lose(player) {
    const [one, two] = await numbers(player)
    for (const number of [two, one, two, one]) await player.press(number)
    // The notice takes three seconds.
    await player.run(33_100)
    const [first, , third] = await numbers(player)
    for (const number of [third, first]) await player.press(number)
    await player.run(65_500)
  },
  won: { right: 9, wrong: 0, target: 9, chance: 1, score: 270 },
  lost: { right: 2, wrong: 3, target: 9, chance: 3, score: 0 },
  eyes: game => {
    const seenBy = (eye: string) => game.table.numbers.find((number: { eye: string }) => number.eye === eye)
    return { left: [seenBy('left')], right: [seenBy('right')], both: [] }
  },
} satisfies Play
