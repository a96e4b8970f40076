import type { Rules } from '../../shared/flashed-cards/flashed-cards.ts'
import { SheetCards } from '../../shared/flashed-cards/sheet-cards.ts'

export default class FlashedCardPlaces extends SheetCards {
  protected readonly rules: Rules = { points: [10, 20, 40], pointsLost: 10, flip: 300, heardTurning: true }
}
