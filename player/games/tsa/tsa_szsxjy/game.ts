import { LMV } from '../../../core/lmv.ts'
import { NumberPlaces } from '../../shared/number-places/number-places.ts'
import { numberLooks } from '../number-looks.ts'

/** Each eye sees numbers of its own, unless the pattern is shown. */
export default class NumberPlacesOverPattern extends NumberPlaces {
  protected readonly points = [12, 25, 50] as const
  protected readonly ownHalfOnly = true

  protected get parted() {
    return LMV.game_color_mode === 1
  }

  protected get looks() {
    const { left, right } = numberLooks[this.parted ? 'hidden' : 'shown']
    return {
      left: { ...left, box: this.parted ? 'tsa_szsxjy_box_1_1' : 'tsa_szsxjy_box1' },
      right: { ...right, box: this.parted ? 'tsa_szsxjy_box_1_2' : 'tsa_szsxjy_box2' },
    }
  }
}
