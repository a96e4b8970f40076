import { LMVHelper } from '../../../core/helper.ts'
import type { DepthPair } from '../../../stage/depth-pair.ts'
import { paintDisc } from '../disc.ts'
import { FusionGame } from '../fusion.ts'

/** Right answers that win the round. */
const WANTED = 3
/** Time for each answer. */
const SECONDS = 180
/** Points by precision. */
const POINTS = [20, 25, 30, 35, 40]
const POINTS_LOST = 10

/** One of four discs stands nearer or farther than the others; each answer brings four new ones. */
export default class OddDistance extends FusionGame {
  private readonly disc = paintDisc()
  private odd!: DepthPair

  start() {
    this.openRound({ target: WANTED })
    this.layOut()
  }

  private layOut() {
    this.openSet(SECONDS)
    const [odd, others] = LMVHelper.shuffle(this.fcfkArray(WANTED, 2)[this.round.details.right])
    const separations = [odd, others, others, others]
    const pairs = this.scatter(Array(separations.length).fill(this.disc), separations, pair => this.click(pair))
    this.odd = pairs[0]
  }

  private click(pair: DepthPair) {
    if (pair === this.odd) this.answer('right', this.byPrecision(POINTS))
    else this.answer('wrong', -POINTS_LOST)
    if (this.round.details.right < WANTED) this.layOut()
    else this.end('win')
  }
}
