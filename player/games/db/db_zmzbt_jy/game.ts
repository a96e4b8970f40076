import { OddLetter } from '../../shared/odd-letter/odd-letter.ts'

export default class LetterOnSpeckles extends OddLetter {
  protected readonly points = 277
  protected readonly look = { disc: 1, symbol: [0.8, 0.5, 0.3, 0.25, 0.2] }
}
