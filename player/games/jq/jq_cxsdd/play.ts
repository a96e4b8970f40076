import type { Play } from '../../../../test/play.ts'
import type { Player } from '../../../../test/player.ts'

interface Game {
  missing: { back: { x: number; y: number } }[]
}

const missing = (player: Player) =>
  player.game((game: Game) => game.missing.map(({ back }) => ({ x: back.x, y: back.y })))

export default {
  /** First presses a card while the numbers still show, which does nothing. */
  async win(player) {
    const cards = await missing(player)
    await player.press(cards[1])
    await player.run(12_000)
    for (const card of cards) await player.press(card)
  },
  async lose(player) {
    await player.run(12_100)
    const [first, , third] = await missing(player)
    await player.press(first)
    await player.press(first)
    await player.press(third)
  },
  won: { right: 4, wrong: 0, target: 4, score: 216 },
  lost: { right: 1, wrong: 1, target: 4, score: 34 },
} satisfies Play
