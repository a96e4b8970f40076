import { OddLetter } from '../../shared/odd-letter/odd-letter.ts'

export default class LetterInSpeckles extends OddLetter {
  protected readonly points = 238
  protected readonly look = { disc: 0.8, symbol: [1], hidden: true }
}
