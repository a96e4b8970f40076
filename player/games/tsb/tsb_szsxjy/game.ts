import { onMagenta } from '../../../stage/glasses.ts'
import { NumberPlaces } from '../../shared/number-places/number-places.ts'

/** Each eye sees numbers of its own. */
export default class NumberPlacesForEachEye extends NumberPlaces {
  protected readonly points = [15, 30, 60] as const
  protected readonly parted = true
  protected readonly ownHalfOnly = false
  protected readonly looks = {
    left: { box: 'tsb_szsxjy_box2', colour: onMagenta.left },
    right: { box: 'tsb_szsxjy_box1', colour: onMagenta.right },
  }
}
