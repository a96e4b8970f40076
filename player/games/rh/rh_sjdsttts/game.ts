import { onDarkMagenta } from '../../../stage/glasses.ts'
import { silhouette } from '../../shared/textures.ts'
import { type DotRules, darkKeys } from '../dots/field.ts'
import { VergenceExercise } from '../dots/vergence.ts'
import type { Picture } from '../fusion.ts'

/** An exercise whose dots change every 1.5 seconds, and hide the shape better from level to level. */
export default class HoldFlickeringDots extends VergenceExercise {
  protected override readonly onDarkPage = true
  protected readonly rules = { step: 2.5, renewal: 1.5, begin: 3 }
  protected readonly dots: DotRules = {
    shapes: 11,
    keys: darkKeys,
    pitch: 3,
    empty: 0.7,
    shifts: [
      [8, 3, 4, 0],
      [7, 3, 3, 0],
      [6, 2, 3, 0],
      [6, 2, 4, 1],
      [6, 2, 5, 2],
    ],
  }

  protected override pictureOf(shape: number) {
    return this.layer.files.atlas('rh_sjdsttts_shape')[`Shape${shape} instance 10000`]
  }

  protected override outlinesOf(shape: number): Picture {
    const outline = this.layer.files.atlas('rh_sjdsttts_tips')[`kang${shape} instance 10000`]
    if (this.layer.halves) return [silhouette(outline, '#0000ff'), silhouette(outline, '#0000ff')]
    return [silhouette(outline, onDarkMagenta.left), silhouette(outline, onDarkMagenta.right)]
  }
}
