import { LMVHelper } from '../../../core/helper.ts'
import { OddSymbol, type OnDisc } from '../odd-symbol.ts'

/** All letters E point the same way, but one points the opposite way. */
export abstract class OddE extends OddSymbol {
  protected deal(): [OnDisc, OnDisc] {
    const picture = this.layer.files.frame(`${this.id}_photoE`)
    const angle = LMVHelper.rnd(0, 360)
    return [
      { picture, angle: angle + 180 },
      { picture, angle },
    ]
  }
}
