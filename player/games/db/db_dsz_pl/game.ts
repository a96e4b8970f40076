import { NumberHunt } from '../../shared/number-hunt/number-hunt.ts'

export default class NumbersOnClouds extends NumberHunt {
  protected readonly points = 28
  protected readonly look = { grain: 4, disc: 0.9, symbol: [0.8, 0.5, 0.3, 0.25, 0.24, 0.2] }
}
