import type { Play } from '../../../../test/play.ts'
import type { Player } from '../../../../test/player.ts'
import { pairsOnStage } from '../pairs.play.ts'

/** Clicks food that is as far away as the piece above the dog, or food that isn't. */
async function feed(player: Player, right: boolean) {
  const pairs = await pairsOnStage(player)
  const wanted = pairs.pop()!
  await player.press(pairs.find(({ spread }) => (spread === wanted.spread) === right)!)
  await player.run(400)
}

export default {
  async win(player) {
    // After a wrong answer three right ones in a row are needed again.
    for (const right of [true, true, false, true, true, true]) await feed(player, right)
  },
  async lose(player) {
    for (let k = 0; k < 5; k++) await feed(player, false)
  },
  won: { right: 5, wrong: 1, score: 210 },
  lost: { right: 0, wrong: 5, score: 0 },
  eyes: ({ wanted, dog }) => ({ left: [wanted.leftEye], right: [wanted.rightEye], both: [dog] }),
} satisfies Play
