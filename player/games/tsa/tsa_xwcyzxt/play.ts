import type { Play } from '../../../../test/play.ts'
import { clickPicture, picturesByEye } from '../click-same.ts'

export default {
  async win(player) {
    for (let k = 0; k < 10; k++) await clickPicture(player, true)
  },
  async lose(player) {
    await clickPicture(player, false)
    await player.run(119_000)
  },
  won: { right: 10, wrong: 0, target: 10, score: 600 },
  lost: { right: 0, wrong: 1, target: 10, score: 0 },
  eyes: picturesByEye,
} satisfies Play
