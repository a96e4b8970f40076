import type { Play } from '../../../../test/play.ts'
import { numbers } from '../../shared/number-table/play.ts'

export default {
  async win(player) {
    for (const number of await numbers(player)) await player.press(number)
  },
  /** The report keeps the first table, on which more is found. */
  async lose(player) {
    const [one, two] = await numbers(player)
    for (const number of [two, one, two, one]) await player.press(number)
    await player.run(33_100)
    const [first, , third] = await numbers(player)
    for (const number of [third, third, first]) await player.press(number)
    await player.run(63_000)
  },
  won: { right: 9, wrong: 0, target: 9, chance: 1, score: 270 },
  lost: { right: 2, wrong: 2, target: 9, chance: 3, score: 0 },
} satisfies Play
