import { EyeCards } from '../../shared/flashed-cards/eye-cards.ts'
import type { Rules } from '../../shared/flashed-cards/flashed-cards.ts'

/** Milliseconds in which all cards must be found. */
const LIMIT = 500_000

/** Each eye has seen some of the cards that are to be found. */
export default class FlashedCardsForEachEye extends EyeCards {
  protected readonly rules: Rules = { points: [8, 16, 32], pointsLost: 8, flip: 300 }

  protected override ask() {
    super.ask()
    this.answering.after(LIMIT, () => this.end(false))
  }
}
