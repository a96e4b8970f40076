import type { Rounds } from '../../../test/play.ts'
import type { Player } from '../../../test/player.ts'

interface Game {
  lying: { centerX: number; centerY: number }[]
}

/** The middles of the discs, the odd one first. */
export const discs = (player: Player) =>
  player.game(({ lying }: Game) => lying.map(({ centerX, centerY }) => ({ x: centerX, y: centerY })))

/** `points` is what a won round scores. */
export const clickOddDisc = (points: number): Rounds => ({
  async win(player) {
    for (let trial = 0; trial < 3; trial++) {
      await player.press((await discs(player))[0])
      await player.run(400)
    }
  },
  async lose(player) {
    await player.press((await discs(player))[0])
    await player.run(400)
    await player.press((await discs(player))[1])
  },
  won: { right: 3, wrong: 0, remain: 0, score: points },
  lost: { right: 1, wrong: 1, remain: 1, score: 0 },
})
