import type { Play } from '../../../../test/play.ts'
import type { Player } from '../../../../test/player.ts'
import { best, tryShots, worst } from '../../shared/bubble-shooter.play.ts'

async function play(player: Player, choose: typeof best) {
  while (!(await player.state(({ game_paused }) => game_paused))) {
    await player.press(choose(await tryShots(player)).towards)
    await player.run(1000)
  }
}

export default {
  win: player => play(player, best),
  lose: player => play(player, worst),
  won: { target: 750 },
  lost: { right: 0, target: 750, score: 0 },
} satisfies Play
