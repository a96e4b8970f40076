import type { Play } from '../../../../test/play.ts'
import { feedSnake, starveSnake } from '../../shared/snake.play.ts'

export default {
  win: feedSnake,
  lose: starveSnake,
  won: { right: 5, target: 5, score: 450 },
  lost: { right: 0, target: 5, score: 0 },
} satisfies Play
