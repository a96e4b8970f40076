import { CopiesGame } from '../copies/copies.ts'
import { PairPicking } from '../picking.ts'

/** By precision. */
const COPIES = [4, 4, 6, 6, 8]

/** At each depth lie two copies. The patient finds the pairs. */
export default class SameDepth extends CopiesGame {
  protected readonly points = 55
  private pairs!: PairPicking

  start() {
    const count = this.byPrecision(COPIES)
    const round = this.openRound({ target: count / 2 })
    this.pairs = new PairPicking(round, { found: () => this.found(), missed: () => this.answer('wrong') })
    const levels = Array.from({ length: count }, (_, k) => k - (k % 2))
    const copies = this.layOut({ levels, share: count > 6 ? 0.95 : 0.8, ground: this.wScale(19) })
    for (const copy of copies) this.pairs.add(copy)
  }

  protected apart(depth: number) {
    return this.shifted(depth)
  }

  private found() {
    this.answer('right')
    if (!this.pairs.choices.length) this.round.win()
  }
}
