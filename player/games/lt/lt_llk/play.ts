import type { Play } from '../../../../test/play.ts'
import { neighbours } from '../../shared/swap-match.play.ts'

export default {
  async win(player) {
    while (!(await player.state(({ game_paused }) => game_paused))) {
      for (const place of (await neighbours(player)).useful) await player.press(place)
      await player.run(1250)
    }
  },
  async lose(player) {
    await player.run(5000)
    for (const place of (await neighbours(player)).useless) await player.press(place)
    await player.run(357_000)
  },
  won: { wrong: 0, target: 1400 },
  lost: { right: 0, wrong: 1, target: 1400, score: 0 },
  eyes: game => ({
    left: [game.balls.board.balls[0].leftEye],
    right: [game.balls.board.balls[0].rightEye],
    both: [game.panel],
  }),
} satisfies Play
