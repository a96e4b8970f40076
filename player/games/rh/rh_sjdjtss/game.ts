import { type DotRules, pureKeys } from '../dots/field.ts'
import { VergenceExercise } from '../dots/vergence.ts'

/** An exercise in which each shape keeps its dots. */
export default class HoldStillDots extends VergenceExercise {
  protected readonly rules = { step: 3 }
  protected readonly dots: DotRules = { shapes: 2, keys: pureKeys, pitch: 3, empty: 0.7, shifts: [[9, 4, 3, 0]] }
}
