import type { Play } from '../../../../test/play.ts'
import { pick } from '../pairs.play.ts'

export default {
  async win(player) {
    await pick(player, 1, 0)
    await pick(player, 0, 1)
  },
  async lose(player) {
    // A copy that is pressed twice stays picked.
    await pick(player, 0, 0, 2)
    await player.run(1000)
    await pick(player, 0, 1)
    await player.run(240_000)
  },
  won: { right: 2, wrong: 0, target: 2, score: 110 },
  lost: { right: 1, wrong: 1, target: 2, score: 55 },
  eyes: game => ({ left: [game.pairs.choices[2].leftEye], right: [game.pairs.choices[2].rightEye], both: [] }),
} satisfies Play
