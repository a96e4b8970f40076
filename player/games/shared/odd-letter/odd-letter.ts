import { LMVHelper } from '../../../core/helper.ts'
import { OddSymbol, type OnDisc } from '../odd-symbol.ts'

/** Letters that look alike: the odd one, and that of all others. */
const pairs = ['DO', 'LI', 'IJ', 'OQ', 'UV', 'EF', 'JL', 'EB', 'BR', 'DE', 'VX', 'VW', 'XY', 'MN']

export abstract class OddLetter extends OddSymbol {
  protected deal(): [OnDisc, OnDisc] {
    const letters = this.layer.files.atlas(`${this.id}_letter`)
    const [odd, other] = LMVHelper.pick(pairs)
    return [{ picture: letters[odd] }, { picture: letters[other] }]
  }
}
