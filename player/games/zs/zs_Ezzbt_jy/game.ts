import { OddE } from '../../shared/odd-e/odd-e.ts'

export default class EInSpeckles extends OddE {
  protected readonly points = 180
  protected readonly look = { disc: 0.8, symbol: [1], hidden: true }
}
