import { FlashedCards, type Layout } from './flashed-cards.ts'

/** In design pixels. */
const CARD = 51
/** In layer pixels: smaller cards are too hard to hit with a finger. */
const SMALLEST_CARD = 38

/** Flashed cards that both eyes see. The two frames of a sheet are a card's back and its marked face. */
export abstract class SheetCards extends FlashedCards {
  protected readonly showing = [500, 1000, 1500, 1500, 2000]
  protected readonly faceWaits = true

  protected get layout(): Layout {
    const card = Math.max(CARD, (SMALLEST_CARD * 768) / this.height)
    return { pitch: card, card, cross: card, margin: 54, first: [card / 2 + 30.5, card / 2 + 22.5] }
  }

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
