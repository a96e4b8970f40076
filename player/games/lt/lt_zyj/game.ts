import { CopiesGame } from '../copies/copies.ts'
import { type Choice, Picking } from '../picking.ts'

/** By precision: how many copies there are, and how much of the middle of the screen they may fill. */
const scenes = [
  { count: 3, share: 0.6 },
  { count: 4, share: 0.8 },
  { count: 5, share: 0.8 },
  { count: 6, share: 0.85 },
  { count: 7, share: 0.85 },
]

/** Each copy has a depth of its own. The patient picks them from the nearest to the farthest. */
export default class NearestFirst extends CopiesGame {
  protected readonly points = 45
  /** Still to be picked, the nearest last. */
  private copies: Choice[] = []

  start() {
    const { count, share } = this.byPrecision(scenes)
    const round = this.openRound({ target: count })
    const picking = new Picking(round)
    const levels = Array.from({ length: count }, (_, level) => level)
    this.copies = this.layOut({ levels, share, ground: (count - 1) * this.depthStep })
    for (const copy of this.copies) picking.offer(copy, () => this.pick(copy, picking))
  }

  protected apart(depth: number) {
    return this.nearer(depth)
  }

  private pick(copy: Choice, picking: Picking) {
    const nearest = this.copies.at(-1)!
    if (copy !== nearest) {
      picking.remind(nearest)
      return this.answer('wrong')
    }
    this.copies.pop()
    picking.burst(copy)
    this.answer('right')
    if (!this.copies.length) this.round.win()
  }
}
