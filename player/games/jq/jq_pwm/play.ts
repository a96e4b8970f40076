import type { Play } from '../../../../test/play.ts'
import type { Player } from '../../../../test/player.ts'
import type { Group } from '../../../stage/actor.ts'

interface Game {
  openWindow?: { whole: Group }
}

async function deliver(player: Player) {
  const open = () =>
    player.game(({ openWindow }: Game) => openWindow?.whole.visible && { x: openWindow.whole.x, y: openWindow.whole.y })
  let at = await open()
  while (!at) {
    await player.run(200)
    at = await open()
  }
  await player.press(at)
  await player.run(300)
}

const beside = { x: 5, y: 570 }

export default {
  /** A throw before any window is open misses; one during a flight doesn't count. */
  async win(player) {
    await player.press(beside)
    await player.press(beside)
    await player.run(300)
    for (let k = 0; k < 5; k++) await deliver(player)
  },
  async lose(player) {
    await deliver(player)
    for (let k = 0; k < 5; k++) {
      await player.press(beside)
      await player.run(500)
    }
  },
  async show(player) {
    for (;;) await deliver(player)
  },
  won: { right: 5, wrong: 1, target: 5, score: 150 },
  lost: { right: 1, wrong: 5, target: 5, score: 30 },
} satisfies Play
