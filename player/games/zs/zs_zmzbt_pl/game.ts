import { OddLetter } from '../../shared/odd-letter/odd-letter.ts'

export default class LetterInClouds extends OddLetter {
  protected readonly points = 250
  protected readonly look = { grain: 6, disc: 0.6, symbol: [0.9], hidden: true }
}
