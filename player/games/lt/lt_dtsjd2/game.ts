import { LMVHelper } from '../../../core/helper.ts'
import type { Sprite } from '../../../stage/actor.ts'
import type { Frame } from '../../../stage/frame.ts'
import type { Scope } from '../../../stage/scope.ts'
import { DotField, flickeringGrids } from '../dots/dot-field.ts'
import { fineFlicker } from '../dots/rules.ts'
import { TenTrials } from '../ten-trials.ts'

/** Side of a card, in design pixels. */
const SIDE = 300
/** Side of the cell around a card, in design pixels. */
const CELL = 350
const cells = [
  { column: 0, row: 0 },
  { column: 1, row: 0 },
  { column: 0, row: 1 },
  { column: 1, row: 1 },
]

/** Milliseconds for which a finished board is shown. */
const PAUSE = 500

interface Card {
  picture: Sprite
  /** Holds the dots that hide the picture. Ends when the picture is found. */
  cover: Scope
}

/** Two pictures are hidden in dots twice each. The patient finds the pairs; a wrong pair ends the board. */
export default class HiddenPairs extends TenTrials {
  protected readonly points = { right: 45, wrong: -5 }
  protected override readonly answersPerTrial = 2
  private cards: Card[] = []
  private first?: Card

  protected override get feedbackAt() {
    return { x: this.hScale(40), y: this.height / 2, anchorY: 0.5 }
  }

  protected layOut() {
    const rules = fineFlicker(SIDE, 2)(this, this.precision)
    const grids = flickeringGrids(rules)
    const [a, b] = LMVHelper.shuffle(this.layer.files.series('lt_dtsjd2_photos'))
    const places = LMVHelper.shuffle(cells)
    this.first = undefined
    this.cards = [a, b, a, b].map((picture, k) => {
      const card = this.addCard(picture, places[k])
      const field = card.cover.add(new DotField(this.hScale(SIDE), rules, this.layer.halves))
      Object.assign(field, { x: card.picture.x, y: card.picture.y })
      // No two cards show the same set of dots at a time.
      field.flicker(card.cover, picture, [...grids.slice(k), ...grids.slice(0, k)])
      return card
    })
  }

  private addCard(frame: Frame, { column, row }: (typeof cells)[number]): Card {
    const [side, cell] = [this.hScale(SIDE), this.hScale(CELL)]
    const margin = (cell - side) / 2
    const picture = this.trial.add(
      this.sprite(frame, {
        x: Math.round(this.width / 2 + (column - 1) * cell + margin),
        y: Math.round(this.height / 2 + (row - 1) * cell + margin),
        width: side,
        height: side,
        alpha: 0,
      }),
    )
    const card = { picture, cover: this.trial.part() }
    // Once the picture is uncovered, it takes no presses.
    card.cover.press(picture, () => this.pick(card))
    return card
  }

  private pick(card: Card) {
    const { first } = this
    if (card === first) return
    if (!first) {
      this.first = card
      return
    }
    this.first = undefined
    if (card.picture.frame !== first.picture.frame) {
      this.answer('wrong')
      return this.endTrial('wrong')
    }
    for (const { picture, cover } of [first, card]) {
      picture.alpha = 1
      cover.end()
    }
    this.answer('right')
    if (this.cards.every(({ picture }) => picture.alpha)) this.endTrial('right', PAUSE)
  }
}
