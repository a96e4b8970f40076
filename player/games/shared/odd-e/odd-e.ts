import { LMVHelper } from '../../../core/helper.ts'
import { OddSymbol, type OnDisc } from '../odd-symbol.ts'

/** All letters E point the same way, whichever it is, and one points the other. */
export abstract class OddE extends OddSymbol {
  protected deal(size: number): [OnDisc, OnDisc] {
    const frame = this.symbol(this.layer.files.frame(`${this.id}_photoE`), size)
    const angle = LMVHelper.rnd(0, 360)
    return [
      { frame, angle: angle + 180 },
      { frame, angle },
    ]
  }
}
