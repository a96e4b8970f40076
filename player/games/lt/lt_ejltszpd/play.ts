import type { Play } from '../../../../test/play.ts'
import { pick } from '../pairs.play.ts'

export default {
  async win(player) {
    for (let pair = 0; pair < 25; pair++) await pick(player, 0, 1)
  },
  async lose(player) {
    // A circle that is pressed twice isn't picked any more.
    await pick(player, 0)
    await pick(player, 0, 2, 3)
    await pick(player, 0, 3)
    await player.run(300_000)
  },
  won: { right: 25, wrong: 0, target: 25, score: 2000 },
  lost: { right: 1, wrong: 1, target: 25, score: 0 },
  eyes: game => ({ left: [game.pairs.choices[0].leftEye], right: [game.pairs.choices[0].rightEye], both: [game.time] }),
} satisfies Play
