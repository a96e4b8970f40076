import { NumberPlaces } from '../../shared/number-places/number-places.ts'
import { lookFor, parted } from '../eyes.ts'

/** Each eye sees numbers of its own, unless the pattern is shown. */
export default class NumberPlacesOverPattern extends NumberPlaces {
  protected readonly points = [12, 25, 50] as const
  protected readonly ownHalfOnly = true

  protected get parted() {
    return parted()
  }

  protected get looks() {
    const box = `tsa_szsxjy_box${this.parted ? '_1_' : ''}`
    return { left: { ...lookFor('left'), box: `${box}1` }, right: { ...lookFor('right'), box: `${box}2` } }
  }
}
