import type { Play } from '../../../../test/play.ts'
import type { Player } from '../../../../test/player.ts'
import { pressArrow } from '../../shared/press-arrow.play.ts'
import { pairsOnStage } from '../pairs.play.ts'

/** Holds a key until both pairs are equally far away, and confirms. */
async function match(player: Player) {
  for (;;) {
    const [model, movable] = await pairsOnStage(player)
    const away = movable.spread - model.spread
    if (Math.abs(away) < 2) break
    const key = away > 0 ? 'ArrowLeft' : 'ArrowRight'
    await player.page.keyboard.down(key)
    // A held key moves the pair 60 steps a second. The last few steps are single presses.
    await player.run(Math.max(17, (Math.abs(away) - 4) * 16))
    await player.page.keyboard.up(key)
    await player.run(17)
  }
  await pressArrow(player, 'up')
}

export default {
  async win(player) {
    await pressArrow(player, 'up')
    for (let k = 0; k < 4; k++) await match(player)
  },
  async show(player) {
    for (let k = 0; k < 4; k++) await match(player)
  },
  async lose(player) {
    await match(player)
    await player.run(120_000)
  },
  won: { right: 4, wrong: 1, target: 4, score: 400 },
  lost: { right: 1, wrong: 0, target: 4, score: 100 },
  eyes: ({ model, movable }) => ({
    left: [model.leftEye],
    right: [model.rightEye],
    both: [],
    nearestFirst: movable.spread < model.spread ? [movable, model] : [model, movable],
  }),
} satisfies Play
