import type { Play } from '../../../../test/play.ts'
import { neighbours } from '../../shared/swap-match.play.ts'

export default {
  async win(player) {
    while (!(await player.state(({ game_paused }) => game_paused))) {
      for (const place of (await neighbours(player)).useful) await player.press(place)
      await player.run(500)
    }
  },
  async lose(player) {
    await player.run(5000)
    for (const place of (await neighbours(player)).useless) await player.press(place)
    await player.run(26_000)
  },
  won: { wrong: 0, target: 300 },
  lost: { wrong: 1, target: 300 },
} satisfies Play
