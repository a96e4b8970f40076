import type { Play } from '../../../../test/play.ts'
import { pairsOnStage } from '../pairs.play.ts'

export default {
  async win(player) {
    for (let k = 0; k < 3; k++) {
      const pairs = await pairsOnStage(player)
      await player.press(pairs.find(({ spread }) => pairs.filter(pair => pair.spread === spread).length === 1)!)
      await player.run(100)
    }
  },
  async lose(player) {
    const pairs = await pairsOnStage(player)
    await player.press(pairs.find(({ spread }) => pairs.filter(pair => pair.spread === spread).length === 3)!)
    await player.run(180_000)
  },
  won: { right: 3, wrong: 0, target: 3, score: 60 },
  lost: { right: 0, wrong: 1, target: 3, score: 0 },
  eyes: ({ odd }) => ({ left: [odd.leftEye], right: [odd.rightEye], both: [] }),
} satisfies Play
