import type { Play } from '../../../../test/play.ts'
import type { Player } from '../../../../test/player.ts'

interface Game {
  cards: { picture: { centerX: number; centerY: number } }[]
}

/** Clicks cards by their numbers: 0 and 2 are a pair, and so are 1 and 3. */
async function click(player: Player, ...cards: number[]) {
  const places = await player.game(({ cards }: Game) =>
    cards.map(({ picture: { centerX, centerY } }) => ({ x: centerX, y: centerY })),
  )
  for (const card of cards) await player.press(places[card])
  await player.run(600)
}

export default {
  async win(player) {
    for (let board = 0; board < 8; board++) await click(player, 0, 2, 3, 1)
  },
  async lose(player) {
    // Pressed twice, or when it's uncovered, a card changes nothing.
    await click(player, 0, 0, 2, 1, 0, 3)
    await click(player, 0, 2, 2, 1, 1, 2, 3)
    await click(player, 0, 1)
    await click(player, 0, 1)
    await click(player, 2, 3)
  },
  won: { right: 16, wrong: 0, target: 16, score: 720 },
  lost: { right: 4, wrong: 3, target: 16, score: 165 },
  eyes: ({ layer }) => {
    const field = layer.scene.actors.find(({ leftEye }: { leftEye?: unknown }) => leftEye)
    return { left: [field.leftEye], right: [field.rightEye], both: [] }
  },
} satisfies Play
