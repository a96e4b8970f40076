import { NumberHunt } from '../../shared/number-hunt/number-hunt.ts'

export default class NumbersInSpeckles extends NumberHunt {
  protected readonly points = 17
  protected readonly look = { disc: 0.8, symbol: [1], hidden: true }
}
