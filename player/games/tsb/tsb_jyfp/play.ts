import type { Play } from '../../../../test/play.ts'
import { eyesOfCards, findCards } from '../../shared/flashed-cards/flashed-cards.play.ts'

export default { ...findCards([8, 16, 32], 8), eyes: eyesOfCards } satisfies Play
