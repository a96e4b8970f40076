import { FlashedCards, type Layout } from './flashed-cards.ts'

const large: Layout = { pitch: 102, card: 94, cross: 66, margin: 28, first: [65, 65] }
const small: Layout = { pitch: 76, card: 68, cross: 50, margin: 28, first: [52, 52] }

/** The marked faces are for one eye each, right and left in turn. The backs are for both. */
export abstract class EyeCards extends FlashedCards {
  protected readonly showing = [500, 500, 1000, 1000, 1500]
  protected readonly faceWaits = false

  /** The box is black inside, which the eyes' colours need. With halves it isn't shown. */
  protected override get boxIsSeen() {
    return !this.layer.halves
  }

  protected get layout() {
    return this.precision < 4 ? large : small
  }

  protected back() {
    return this.picture(this.layer.halves ? 'card4' : 'card3')
  }

  protected face(marked: number) {
    const eye = marked % 2 ? 'left' : 'right'
    const [left, right] = this.layer.halves ? ['card5', 'card6'] : ['card1', 'card2']
    return this.sprite(this.picture(eye === 'left' ? left : right), { eye })
  }

  protected cross() {
    return this.picture(this.layer.halves ? 'cross2' : 'cross1')
  }

  private picture(name: string) {
    return this.layer.files.frame(`${this.id}_${name}`)
  }
}
