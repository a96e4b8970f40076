import type { Play } from '../../../../test/play.ts'
import type { Player } from '../../../../test/player.ts'

interface Game {
  choices: { centerX: number; centerY: number }[]
  hidden: number
  pieces: { home: number; pair: { x: number; y: number; leftEye: { width: number } } }[]
}

async function pick(player: Player, right: boolean) {
  const { places, hidden } = await player.game(({ choices, hidden }: Game) => ({
    places: choices.map(({ centerX, centerY }) => ({ x: centerX, y: centerY })),
    hidden,
  }))
  await player.press(places[right ? hidden : 1 - hidden])
}

/** Puts one piece after the other where it belongs. */
async function solve(player: Player) {
  for (const place of [0, 1, 2]) {
    const pieces = await player.game(({ pieces }: Game) =>
      pieces.map(({ home, pair: { x, y, leftEye } }) => ({
        home,
        x: x + leftEye.width / 2,
        y: y + leftEye.width / 2,
      })),
    )
    const piece = pieces.find(({ home }) => home === place)!
    if (piece === pieces[place]) continue
    // A piece that is pressed twice stays chosen.
    for (const one of [piece, piece, pieces[place]]) await player.press(one)
  }
  await player.run(1100)
}

export default {
  async win(player) {
    for (let trial = 0; trial < 8; trial++) {
      await pick(player, true)
      await solve(player)
    }
  },
  async lose(player) {
    await pick(player, true)
    // No pick counts before the pieces are in their places.
    await pick(player, false)
    await solve(player)
    for (let missed = 0; missed < 3; missed++) {
      await pick(player, false)
      await pick(player, true)
      await player.run(2100)
    }
  },
  won: { right: 8, wrong: 0, target: 8, score: 960 },
  lost: { right: 1, wrong: 3, target: 8, score: 90 },
  eyes: ({ field }) => ({ left: [field.leftEye], right: [field.rightEye], both: [] }),
} satisfies Play
