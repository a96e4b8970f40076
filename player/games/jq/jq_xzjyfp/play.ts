import type { Play } from '../../../../test/play.ts'
import { findCards } from '../../shared/flashed-cards/flashed-cards.play.ts'

export default findCards([12, 24, 48], 12) satisfies Play
