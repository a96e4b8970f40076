import { OddLetter } from '../../shared/odd-letter/odd-letter.ts'

export default class LetterOnClouds extends OddLetter {
  protected readonly points = 700
  protected readonly look = { grain: 4, disc: 0.9, symbol: [0.8, 0.5, 0.3, 0.25, 0.23, 0.2] }
}
