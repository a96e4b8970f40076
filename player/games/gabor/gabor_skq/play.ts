import type { Play } from '../../../../test/play.ts'
import type { Player } from '../../../../test/player.ts'

interface Game {
  missing: number
  field: { left: number; top: number; width: number }
  hScale(value: number): number
}

/** Waits for the numbers and presses the right one, or with `wrong` the next. */
async function answer(player: Player, { wrong = false } = {}) {
  await player.run(14_100)
  const { first, apart, missing } = await player.game((game: Game) => {
    const { left, top, width } = game.field
    const first = { x: left + width + game.hScale(70), y: top + game.hScale(82) }
    return { first, apart: game.hScale(115), missing: game.missing }
  })
  const number = wrong ? (missing % 5) + 1 : missing
  await player.press({ x: first.x, y: first.y + (number - 1) * apart })
}

export default {
  async win(player) {
    for (let trial = 0; trial < 3; trial++) await answer(player)
  },
  lose: player => answer(player, { wrong: true }),
  won: { right: 3, wrong: 0, remain: 0, score: 600 },
  lost: { right: 0, wrong: 1, remain: 2, score: 0 },
} satisfies Play
