import type { Play } from '../../../../test/play.ts'
import { clickPicture, picturesByEye } from '../click-same.ts'

export default {
  async win(player) {
    for (let k = 0; k < 5; k++) await clickPicture(player, true)
  },
  async lose(player) {
    await clickPicture(player, false)
    await player.run(59_000)
  },
  won: { right: 5, wrong: 0, target: 5, score: 250 },
  lost: { right: 0, wrong: 1, target: 5, score: 0 },
  eyes: picturesByEye,
} satisfies Play
