import type { Play } from '../../../../test/play.ts'
import type { Player } from '../../../../test/player.ts'

interface Game {
  width: number
  hScale(value: number): number
  hidden: number[]
  candidates: number[]
}

/** Watches the slit, marks the animal that was behind it, or another one, and confirms. */
async function answer(player: Player, isRight: boolean) {
  await player.run(8100)
  const { middle, unit, shown, other } = await player.game((game: Game) => ({
    middle: game.width / 2,
    unit: game.hScale(1000) / 1000,
    shown: game.candidates.indexOf(game.hidden[0]),
    other: game.candidates.findIndex(picture => !game.hidden.includes(picture)),
  }))
  const k = isRight ? shown : other
  const at = (across: number, down: number) => ({ x: middle + across * unit, y: down * unit })
  await player.press(at(-232 + (k % 3) * 220, 260 + Math.floor(k / 3) * 200))
  await player.press(at(-12, 638))
  return async () => {
    await player.run(400)
    await player.press(at(-12, 618))
  }
}

export default {
  async win(player) {
    for (let k = 0; k < 5; k++) await answer(player, true)
  },
  async lose(player) {
    await answer(player, true)
    for (let k = 0; k < 5; k++) {
      const goOn = await answer(player, false)
      await goOn()
    }
  },
  won: { right: 5, wrong: 0, target: 5, c_right: 5, score: 315 },
  lost: { right: 1, wrong: 5, target: 5, c_right: 1, score: 63 },
} satisfies Play
