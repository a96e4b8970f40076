import type { Rounds } from '../../../../test/play.ts'
import { clickRest } from '../click-rest.play.ts'

/** `points` is what each right number scores. */
export const clickInOrder = (points: number): Rounds => ({
  win: player => clickRest(player, { times: 10 }),
  async lose(player) {
    await clickRest(player, { times: 3 })
    await clickRest(player, { place: 1 })
  },
  won: { right: 10, wrong: 0, remain: 0, score: 10 * points },
  lost: { right: 3, wrong: 1, remain: 6, score: 3 * points },
})
