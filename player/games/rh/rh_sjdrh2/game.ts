import type { Direction } from '../../shared/directions.ts'
import { type DotRules, pureKeys } from '../dots/field.ts'
import { WhichWay } from '../dots/which-way.ts'

/** A duck looks to the left or to the right. */
export default class HiddenDuck extends WhichWay {
  protected override readonly onDarkPage = true
  protected override readonly lightOutlastsRound = false
  protected readonly rules = { points: 20, pointsLost: 10, seconds: 180 }
  protected readonly dots: DotRules = {
    shapes: 2,
    keys: pureKeys,
    pitch: 3,
    empty: 0.7,
    shifts: [
      [8, 3, 3, 2],
      [7, 3, 3, 2],
      [6, 3, 3, 2],
      [5, 3, 3, 2],
      [4, 3, 3, 2],
    ],
  }
  protected readonly ways: Direction[] = ['left', 'right']
}
