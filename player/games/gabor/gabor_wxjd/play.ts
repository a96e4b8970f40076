import type { Play } from '../../../../test/play.ts'
import { clickRest } from '../../shared/click-rest.play.ts'

export default {
  async win(player) {
    await clickRest(player, { times: 8 })
    // A click while the discs are hidden does nothing.
    await player.run(2000)
    await clickRest(player)
    await player.run(2000)
    await clickRest(player)
  },
  won: { right: 9, remain: 0, score: 126 },
} satisfies Play
