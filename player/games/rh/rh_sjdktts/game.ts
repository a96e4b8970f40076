import { type DotRules, darkKeys } from '../dots/field.ts'
import { VergenceExercise } from '../dots/vergence.ts'
import type { Picture } from '../fusion.ts'

/** An exercise whose dots change every two seconds. */
export default class HoldChangingDots extends VergenceExercise {
  protected override readonly onDarkPage = true
  protected readonly rules = { step: 2.5, renewal: 2 }
  protected readonly dots: DotRules = { shapes: 11, keys: darkKeys, pitch: 3, empty: 0.7, shifts: [[9, 4, 4, 0]] }

  protected override pictureOf(shape: number) {
    return this.layer.files.atlas('rh_sjdktts_shape')[`Shape${shape} instance 10000`]
  }

  protected override outlinesOf(shape: number): Picture {
    const outlines = this.layer.files.atlas('rh_sjdktts_tips')
    const left = this.layer.halves ? 'kang' : 'k'
    return [outlines[`${left}${shape} instance 10000`], outlines[`kang${shape} instance 10000`]]
  }
}
