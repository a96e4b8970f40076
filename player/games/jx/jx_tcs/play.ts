import type { Play } from '../../../../test/play.ts'
import { feedSnake, starveSnake } from '../../shared/snake.play.ts'

export default {
  win: feedSnake,
  lose: starveSnake,
  won: { right: 5, remain: 0, score: 400 },
  lost: { right: 0, remain: 5, score: 0 },
} satisfies Play
