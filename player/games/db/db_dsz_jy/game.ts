import { NumberHunt } from '../../shared/number-hunt/number-hunt.ts'

export default class NumbersOnSpeckles extends NumberHunt {
  protected readonly points = 20
  protected readonly look = { disc: 1, symbol: [0.8, 0.5, 0.3, 0.25, 0.2] }
}
