import { LMV } from '../../../core/lmv.ts'
import { EyeCards } from '../../shared/flashed-cards/eye-cards.ts'
import type { Rules } from '../../shared/flashed-cards/flashed-cards.ts'

/** Milliseconds that a round may last by the session's clock, which runs on while the menu is open. */
const LIMIT = 500_000

/** Each eye has seen some of the cards; they are to be found after the board has turned. */
export default class TurnedCardsForEachEye extends EyeCards {
  protected readonly rules: Rules = { points: [15, 25, 50], pointsLost: 15, flip: 200, turnsBackAfter: 0 }

  override start() {
    super.start()
    const begun = LMV.train_elapsed
    this.answering.step(() => LMV.train_elapsed - begun >= LIMIT && this.end(false))
  }
}
