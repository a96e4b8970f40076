import type { Rules } from '../../shared/flashed-cards/flashed-cards.ts'
import { SheetCards } from '../../shared/flashed-cards/sheet-cards.ts'

/** Some cards show their faces for a moment. They are to be found after the board has turned. */
export default class TurnedCardPlaces extends SheetCards {
  protected readonly rules: Rules = { points: [12, 24, 48], pointsLost: 12, flip: 200, turnsBackAfter: 500 }
}
