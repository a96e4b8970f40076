import type { Direction } from '../../shared/directions.ts'
import { type DotRules, darkKeys } from '../dots/field.ts'
import { WhichWay } from '../dots/which-way.ts'

/** A fish swims in one of four directions. */
export default class HiddenFish extends WhichWay {
  protected override readonly onDarkPage = true
  protected readonly rules = { points: 18, pointsLost: 10, seconds: 180 }
  protected readonly dots: DotRules = {
    shapes: 4,
    keys: darkKeys,
    pitch: 5,
    empty: 0.2,
    shifts: [[4, 2, 1, 2]],
    elsewhere: 'plain',
  }
  protected readonly ways: Direction[] = ['left', 'up', 'right', 'down']
}
