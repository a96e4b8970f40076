import type { Play } from '../../../../test/play.ts'
import type { Player } from '../../../../test/player.ts'
import { pairsOnStage } from '../pairs.play.ts'

/** Clicks the circling picture that is the same as the one in the middle, or another. */
async function click(player: Player, same: boolean) {
  const [, ...circling] = await pairsOnStage(player)
  await player.press(circling.find(pair => pair.same === same)!)
  await player.run(700)
}

export default {
  async win(player) {
    for (let k = 0; k < 5; k++) await click(player, true)
  },
  async lose(player) {
    await click(player, false)
    await player.run(240_000)
  },
  won: { right: 5, wrong: 0, target: 5, score: 175 },
  lost: { right: 0, wrong: 1, target: 5, score: 0 },
  eyes: game => {
    const pair = game.layer.scene.actors.findLast((actor: object) => 'leftEye' in actor)
    return { left: [pair.leftEye], right: [pair.rightEye], both: [] }
  },
} satisfies Play
