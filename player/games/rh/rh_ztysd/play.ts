import type { Play } from '../../../../test/play.ts'
import type { Player } from '../../../../test/player.ts'
import { pairsOnStage } from '../pairs.play.ts'

/** Clicks a picture, then another that is equally far away, or isn't. */
async function match(player: Player, same: boolean) {
  const [first, ...others] = await pairsOnStage(player)
  await player.press(first)
  await player.run(100)
  await player.press(others.find(({ spread }) => (spread === first.spread) === same)!)
  await player.run(100)
}

export default {
  async win(player) {
    for (let k = 0; k < 6; k++) await match(player, true)
  },
  async lose(player) {
    await match(player, false)
    await player.run(180_000)
  },
  won: { right: 6, wrong: 0, target: 6, score: 204 },
  lost: { right: 0, wrong: 1, target: 6, score: 0 },
  eyes: game => {
    const pair = game.layer.scene.actors.findLast((actor: object) => 'leftEye' in actor)
    return { left: [pair.leftEye], right: [pair.rightEye], both: [] }
  },
} satisfies Play
