import type { Rounds } from '../../../../test/play.ts'
import type { Player } from '../../../../test/player.ts'

interface Game {
  figure: number
  offered: number[]
  field: { left: number; width: number }
  hScale(value: number): number
}

/** Presses the button with the figure, or with `wrong` another. */
async function choose(player: Player, { wrong = false } = {}) {
  const buttons = await player.game((game: Game) =>
    game.offered.map((figure, k) => ({
      x: game.field.left + game.field.width + game.hScale(95),
      y: game.hScale(295 + 145 * k),
      right: figure === game.figure,
    })),
  )
  await player.press(buttons.find(({ right }) => right !== wrong)!)
  await player.run(400)
}

/** `points` are for each right answer. */
export const clickFigure = (points: number): Rounds => ({
  async win(player) {
    for (let trial = 0; trial < 3; trial++) await choose(player)
  },
  lose: player => choose(player, { wrong: true }),
  won: { right: 3, wrong: 0, remain: 0, score: 3 * points },
  lost: { right: 0, wrong: 1, remain: 2, score: 0 },
})
