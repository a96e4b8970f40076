import type { Rounds } from '../../../../test/play.ts'
import type { Player } from '../../../../test/player.ts'

interface Game {
  table: { numbers: { value: number; x: number; y: number }[] }
}

/** Where the numbers lie, from 1 on. */
async function numbers(player: Player) {
  const all = await player.game((game: Game) => game.table.numbers.map(({ value, x, y }) => ({ value, x, y })))
  return all.sort((a, b) => a.value - b.value)
}

export const playNumberTable = {
  async win(player) {
    for (const number of await numbers(player)) await player.press(number)
  },
  /** Finds two numbers on the first table and one on the second, with two wrong presses on each. */
  async lose(player) {
    const [one, two] = await numbers(player)
    for (const number of [two, one, two, one]) await player.press(number)
    // Waits for the first table's 30 seconds, and for the three of the notice that follows.
    await player.run(33_100)
    const [first, , third] = await numbers(player)
    for (const number of [third, third, first]) {
      await player.press(number)
      await player.run(400)
    }
    await player.run(61_300)
  },
} satisfies Partial<Rounds>
