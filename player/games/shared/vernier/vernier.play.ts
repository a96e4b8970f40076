import type { Rounds } from '../../../../test/play.ts'
import type { Player } from '../../../../test/player.ts'

interface Game {
  numbers: { centerX: number; centerY: number }[]
  odd: number
}

const numbers = (player: Player) =>
  player.game(({ numbers, odd }: Game) => ({
    odd,
    places: numbers.map(({ centerX, centerY }) => ({ x: centerX, y: centerY })),
  }))

/** `points` is what each right answer scores. */
export const clickOddLine = (points: number): Rounds => ({
  async win(player) {
    for (let trial = 0; trial < 3; trial++) {
      const { odd, places } = await numbers(player)
      await player.press(places[odd])
      await player.run(600)
    }
  },
  async lose(player) {
    const { odd, places } = await numbers(player)
    // At precision 1 there are three lines.
    await player.press(places[(odd + 1) % 3])
  },
  won: { right: 3, wrong: 0, remain: 0, score: 3 * points },
  lost: { right: 0, wrong: 1, remain: 2, score: 0 },
})
