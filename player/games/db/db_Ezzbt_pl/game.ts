import { OddE } from '../../shared/odd-e/odd-e.ts'

export default class EOnClouds extends OddE {
  protected readonly points = 700
  protected readonly look = { grain: 4, disc: 0.9, symbol: [0.8, 0.5, 0.3, 0.25, 0.22, 0.2] }
}
