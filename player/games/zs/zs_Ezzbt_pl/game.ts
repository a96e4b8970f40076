import { OddE } from '../../shared/odd-e/odd-e.ts'

export default class EInClouds extends OddE {
  protected readonly points = 222
  protected readonly look = { grain: 6, disc: 0.6, symbol: [0.9], hidden: true }
}
