import type { Direction } from '../../shared/directions.ts'
import { type DotRules, darkKeys } from '../dots/field.ts'
import { WhichWay } from '../dots/which-way.ts'

/** An arrow points in one of four directions. */
export default class HiddenArrow extends WhichWay {
  protected override readonly onDarkPage = true
  protected readonly rules = { points: 36, pointsLost: 18, seconds: 240 }
  protected readonly dots: DotRules = { shapes: 4, keys: darkKeys, pitch: 5, empty: 0.2, shifts: [[4, 2, 1, 2]] }
  protected readonly ways: Direction[] = ['left', 'up', 'right', 'down']
}
