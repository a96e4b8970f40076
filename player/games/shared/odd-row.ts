import type { LMVGame } from '../../core/game.ts'
import { LMVHelper } from '../../core/helper.ts'
import { LMV } from '../../core/lmv.ts'

interface Row {
  count: number
  /** Width of each thing, in layer pixels. */
  width: number
  /** How many pixels further apart the two images of the odd thing are. */
  further: number
}

/** Places for a row of things across the middle of the layer. One thing lies at another depth than the rest. */
export function oddRow(game: LMVGame, { count, width, further }: Row) {
  const common = LMVHelper.rnd(0, 20)
  const odd = LMVHelper.rnd(0, count - 1)
  const images = 2 * (common + further)
  const beside = LMV.touchDevice ? images + game.hScale(10) : 0
  // On square screens neither eye's image may leave the layer.
  const room = Math.min((game.height * 4) / 3 - beside, game.width - images) - width
  const gap = Math.floor(room / Math.max(count - 1, 3))
  return Array.from({ length: count }, (_, k) => ({
    x: game.width / 2 + (k - (count - 1) / 2) * gap,
    apart: k === odd ? common + further : common,
    isOdd: k === odd,
  }))
}
