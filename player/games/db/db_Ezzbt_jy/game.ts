import { OddE } from '../../shared/odd-e/odd-e.ts'

export default class EOnSpeckles extends OddE {
  protected readonly points = 255
  protected readonly look = { disc: 1, symbol: [0.8, 0.5, 0.3, 0.25, 0.2] }
}
