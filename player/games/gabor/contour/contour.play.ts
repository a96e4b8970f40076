import type { Rounds } from '../../../../test/play.ts'
import type { Player } from '../../../../test/player.ts'

interface Game {
  contour: { x: number; y: number }
  field: { left: number; top: number }
}

const middle = (player: Player) =>
  player.game(({ contour, field }: Game) => ({ x: field.left + contour.x, y: field.top + contour.y }))

/** `points` are for each right answer. */
export const clickInside = (points: number): Rounds => ({
  async win(player) {
    for (let trial = 0; trial < 3; trial++) await player.press(await middle(player))
  },
  async lose(player) {
    // The field's corner never lies inside the closed line.
    const { left, top } = await player.game(({ field }: Game) => ({ left: field.left, top: field.top }))
    await player.press({ x: left + 5, y: top + 5 })
  },
  won: { right: 3, wrong: 0, remain: 0, score: 3 * points },
  lost: { right: 0, wrong: 1, remain: 2, score: 0 },
})
