import { NumberHunt } from '../../shared/number-hunt/number-hunt.ts'

export default class NumbersInClouds extends NumberHunt {
  protected readonly points = 24
  protected readonly look = { grain: 6, disc: 0.6, symbol: [0.9], hidden: true }
}
