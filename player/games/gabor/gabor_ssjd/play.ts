import type { Play } from '../../../../test/play.ts'
import { clickRest } from '../../shared/click-rest.play.ts'

export default {
  async win(player) {
    // By now the blinking disc has faded, but a click on it still counts.
    await player.run(2200)
    await clickRest(player, { times: 9 })
  },
  won: { right: 9, wrong: 0, remain: 0, score: 450 },
  async lose(player) {
    await clickRest(player)
    await clickRest(player, { place: 1 })
    await player.run(80_000)
  },
  lost: { right: 1, wrong: 1, remain: 8, score: 45 },
} satisfies Play
