import { LMV } from '../../../core/lmv.ts'
import { type Acuity, type Dot, Dots } from './dots.ts'

/** Every dot counts, and a press beside them is a miss. */
export abstract class EveryDot extends Dots {
  protected readonly rows = LMV.touchDevice ? 6 : 10
  protected readonly moreEachLevel = LMV.touchDevice ? 3 : 8
  protected readonly acuities: [Acuity, Acuity, Acuity, Acuity] = [
    { cell: 58, dot: 54, step: 7, count: LMV.touchDevice ? 12 : 20 },
    { cell: 55, dot: 45, step: 6, count: LMV.touchDevice ? 14 : 20 },
    { cell: 46, dot: 36, step: 6, count: LMV.touchDevice ? 16 : 20 },
    { cell: 36, dot: 27, step: 6, count: LMV.touchDevice ? 18 : 20 },
  ]

  protected isWanted() {
    return true
  }

  protected tapped(dot: Dot) {
    this.hit(dot)
  }

  protected override tappedNone() {
    this.miss()
  }
}
