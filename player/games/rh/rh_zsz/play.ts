import type { Play } from '../../../../test/play.ts'
import type { Player } from '../../../../test/player.ts'

interface Game {
  shape: number
  buttons: { x: number; y: number }[]
}

/** Clicks the digit that the dots hide, or another. */
async function click(player: Player, right: boolean) {
  const { shape, places } = await player.game(({ shape, buttons }: Game) => ({
    shape,
    places: buttons.map(({ x, y }) => ({ x, y })),
  }))
  await player.press(places[right ? shape - 1 : shape % 10])
  await player.run(50)
}

export default {
  async win(player) {
    await click(player, false)
    while (!(await player.state(({ game_paused }) => game_paused))) await click(player, true)
  },
  async lose(player) {
    await click(player, true)
    await player.run(180_000)
  },
  won: { wrong: 1 },
  lost: { right: 1, wrong: 0, score: 34 },
  eyes: ({ field, buttons }) => ({
    left: [field.leftEye, ...buttons.filter(({ eye }: { eye: string }) => eye === 'left')],
    right: [field.rightEye, ...buttons.filter(({ eye }: { eye: string }) => eye === 'right')],
    both: [],
  }),
} satisfies Play
