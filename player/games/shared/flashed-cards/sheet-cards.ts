import { FlashedCards, type Layout } from './flashed-cards.ts'

/** Back and marked face are the two frames of a sheet, for both eyes. */
export abstract class SheetCards extends FlashedCards {
  protected readonly showing = [500, 1000, 1500, 1500, 2000]
  protected readonly faceWaits = true
  protected readonly layout: Layout = { pitch: 51, card: 51, cross: 51, margin: 54, first: [56, 48] }

  protected back() {
    return this.frames(`${this.id}_card`)[0]
  }

  protected face() {
    return this.sprite(this.frames(`${this.id}_card`)[1])
  }

  protected cross() {
    return this.layer.files.frame(`${this.id}_cross`)
  }
}
