import { LMV } from '../../../core/lmv.ts'
import { NumberPlaces } from '../../shared/number-places/number-places.ts'

/** Each eye sees numbers of its own, unless the pattern is shown. */
export default class NumberPlacesOverPattern extends NumberPlaces {
  protected readonly points = [12, 25, 50] as const
  protected readonly ownHalfOnly = true

  protected get parted() {
    return LMV.game_color_mode === 1
  }

  protected get looks() {
    return this.parted
      ? {
          left: { box: 'tsa_szsxjy_box_1_1', colour: '#ff0000' },
          right: { box: 'tsa_szsxjy_box_1_2', colour: '#0000ff' },
        }
      : {
          left: { box: 'tsa_szsxjy_box1', colour: '#ffff33', rim: '#3b2a52' },
          right: { box: 'tsa_szsxjy_box2', colour: '#00ae00' },
        }
  }
}
