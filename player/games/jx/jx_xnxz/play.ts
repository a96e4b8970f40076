import type { Play } from '../../../../test/play.ts'
import type { Player } from '../../../../test/player.ts'
import { pressArrow } from '../../shared/press-arrow.play.ts'

async function setOff(player: Player) {
  await player.page.keyboard.down('Space')
  await player.run(50)
  await player.page.keyboard.up('Space')
}

export default {
  /** The chick leans to the right at first, then to and fro. */
  async win(player) {
    await setOff(player)
    await player.run(1500)
    for (let turns = 0; turns < 10; turns++) {
      await pressArrow(player, turns % 2 ? 'right' : 'left')
      await player.run(2900)
    }
  },
  async lose(player) {
    await setOff(player)
    await player.untilGraded()
  },
  won: { target: 30, u_time: 30, score: 450 },
  // The chick falls after a little over three seconds, and is gone two seconds later.
  lost: { target: 30, u_time: 5, score: 75 },
} satisfies Play
