import type { Play } from '../../../../test/play.ts'
import type { Player } from '../../../../test/player.ts'

interface Game {
  cards: { animal: number; cover: { centerX: number; centerY: number } }[]
}

/** The cards, sorted into pairs. */
const cards = (player: Player) =>
  player.game((game: Game) =>
    game.cards
      .map(({ animal, cover }) => ({ animal, x: cover.centerX, y: cover.centerY }))
      .sort((a, b) => a.animal - b.animal),
  )

export default {
  /** First opens an unequal pair and presses a third card, which stays covered. */
  async win(player) {
    const all = await cards(player)
    for (const card of [all[0], all[2], all[3]]) await player.press(card)
    await player.run(600)
    for (const card of all) await player.press(card)
  },
  /** Finds all pairs but one before time runs out. */
  async lose(player) {
    for (const card of (await cards(player)).slice(0, 18)) await player.press(card)
    await player.run(120_000)
  },
  won: { right: 10, wrong: 1, target: 10, score: 560 },
  lost: { right: 9, wrong: 0, target: 10, score: 504 },
} satisfies Play
