import type { Rounds } from '../../../../test/play.ts'
import type { Player } from '../../../../test/player.ts'
import type { Direction } from '../../shared/directions.ts'
import { pressArrow } from '../../shared/press-arrow.play.ts'

interface Game {
  ways: Direction[]
  figure: number
}

/** Answers where the figure points, rightly or wrongly. */
async function answer(player: Player, right: boolean) {
  const way = await player.game(({ ways, figure }: Game) => ways[figure])
  await pressArrow(player, right ? way : way === 'left' ? 'right' : 'left')
}

export const playWhichWay = (points: number): Rounds => ({
  async win(player) {
    for (const right of [false, true, true, true, true, true, true, true, true]) {
      await answer(player, right)
      await player.run(500)
    }
  },
  async lose(player) {
    for (const right of [true, false, false, false]) {
      await answer(player, right)
      await player.run(500)
    }
  },
  won: { right: 8, wrong: 1, target: 8, score: 8 * points },
  lost: { right: 1, wrong: 3, target: 8, score: points - 15 },
  eyes: ({ field }) => ({ left: [field.leftEye], right: [field.rightEye], both: [] }),
})
