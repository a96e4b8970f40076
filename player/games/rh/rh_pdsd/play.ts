import type { Play } from '../../../../test/play.ts'
import type { Player } from '../../../../test/player.ts'
import { pressArrow } from '../../shared/press-arrow.play.ts'
import { pairsOnStage } from '../pairs.play.ts'

/** Says whether figure or frame is nearer, or the opposite if the answer is to be wrong. */
async function answer(player: Player, right: boolean) {
  const [figure, frame] = await pairsOnStage(player)
  await pressArrow(player, figure.spread < frame.spread === right ? 'left' : 'right')
}

export default {
  async win(player) {
    for (const right of [true, false, ...Array(9).fill(true)]) await answer(player, right)
  },
  async lose(player) {
    for (const right of [true, ...Array(5).fill(false)]) await answer(player, right)
  },
  won: { right: 10, wrong: 1, target: 10, score: 190 },
  lost: { right: 1, wrong: 5, target: 10, score: 0 },
  eyes: ({ frame, figure }) => ({
    left: [frame.leftEye],
    right: [frame.rightEye],
    both: [],
    nearestFirst: figure.spread < frame.spread ? [figure, frame] : [frame, figure],
  }),
} satisfies Play
