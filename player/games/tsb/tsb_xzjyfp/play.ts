import type { Play } from '../../../../test/play.ts'
import { eyesOfCards, findCards } from '../../shared/flashed-cards/flashed-cards.play.ts'

export default { ...findCards([15, 25, 50], 15), eyes: eyesOfCards } satisfies Play
