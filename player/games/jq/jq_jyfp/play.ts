import type { Play } from '../../../../test/play.ts'
import { findCards } from '../../shared/flashed-cards/flashed-cards.play.ts'

export default findCards([10, 20, 40], 10) satisfies Play
