import type { Play } from '../../../../test/play.ts'
import { pressArrow } from '../../shared/press-arrow.play.ts'

export default {
  // Holds on until the images are as far apart as they get, then loses hold of the next picture.
  async practise(player) {
    for (const way of ['up', 'down', 'down', 'left'] as const) await pressArrow(player, way)
    await player.run(51_000)
    await player.page.keyboard.down('Space')
    await player.run(3000)
    await player.page.keyboard.up('Space')
  },
  practised: { reset: 2, big: 2, small: 1, score: 0 },
  eyes: ({ picture }) => ({ left: [picture.leftEye], right: [picture.rightEye], both: [] }),
} satisfies Play
