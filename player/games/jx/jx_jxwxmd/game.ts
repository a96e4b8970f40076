import { EveryDot } from '../dots/every-dot.ts'

export default class ClearTheDots extends EveryDot {
  protected readonly pointsPerHit = 11
}
