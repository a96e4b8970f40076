import type { Play } from '../../../../test/play.ts'
import { remember } from '../../shared/number-places/number-places.play.ts'

export default {
  ...remember,
  won: { right: 3, wrong: 0, target: 3, score: 87 },
  lost: { right: 1, wrong: 1, target: 3, score: 12 },
} satisfies Play
