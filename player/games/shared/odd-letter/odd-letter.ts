import { LMVHelper } from '../../../core/helper.ts'
import { alphabet } from '../alphabet.ts'
import { OddSymbol, type OnDisc } from '../odd-symbol.ts'

/** Letters that look alike: first the odd disc's, then that of all other discs. */
const pairs = ['DO', 'LI', 'IJ', 'OQ', 'UV', 'EF', 'JL', 'EB', 'BR', 'DE', 'VX', 'VW', 'XY', 'MN']

export abstract class OddLetter extends OddSymbol {
  protected deal(): [OnDisc, OnDisc] {
    const letters = this.layer.files.series(`${this.id}_letter`)
    const [odd, other] = [...LMVHelper.pick(pairs)].map(letter => letters[alphabet.indexOf(letter)])
    return [{ picture: odd }, { picture: other }]
  }
}
