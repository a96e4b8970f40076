import type { Direction } from '../../shared/directions.ts'
import { type DotRules, pureKeys } from '../dots/field.ts'
import { WhichWay } from '../dots/which-way.ts'

/** An arrow or a hand points to the left or to the right. */
export default class HiddenPointer extends WhichWay {
  protected readonly rules = { points: 20, pointsLost: 10, seconds: 180 }
  protected readonly dots: DotRules = {
    shapes: 4,
    keys: pureKeys,
    pitch: 5,
    empty: 0.2,
    shifts: [
      [6, 2, 3, 0],
      [6, 2, 3, 1],
      [6, 2, 4, 1],
      [6, 2, 4, 2],
      [6, 2, 5, 2],
    ],
  }
  protected readonly ways: Direction[] = ['left', 'right', 'left', 'right']
}
