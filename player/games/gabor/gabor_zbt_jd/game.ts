import { LMVHelper } from '../../../core/helper.ts'
import { type Look, OddPatch } from '../../shared/odd-patch/odd-patch.ts'

/** In degrees, by precision; the sixth is for patients who have won at level 5. */
const turns = [40, 30, 20, 10, 7, 5]

export default class TiltedStripes extends OddPatch {
  protected readonly points = 670

  protected deal(): [Look, Look] {
    return [{ turn: this.byPrecision(turns) * LMVHelper.pick([-1, 1]) }, {}]
  }
}
