import type { Play } from '../../../../test/play.ts'
import type { Player } from '../../../../test/player.ts'
import type { Sprite } from '../../../stage/actor.ts'

interface Game {
  hats: Sprite[]
  holder: Sprite
  nextButton: Sprite
}

/** Waits for the last swap, and picks the hat with the ball or another one. */
async function pick(player: Player, isRight: boolean) {
  await player.run(2300)
  const { right, wrong, next } = await player.game(({ hats, holder, nextButton }: Game) => {
    const middle = ({ centerX: x, centerY: y }: Sprite) => ({ x, y })
    return { right: middle(holder), wrong: middle(hats.find(hat => hat !== holder)!), next: middle(nextButton) }
  })
  await player.press(isRight ? right : wrong)
  await player.run(1400)
  return next
}

export default {
  async win(player) {
    const next = await pick(player, false)
    await player.press(next)
    for (let k = 0; k < 3; k++) {
      await pick(player, true)
      if (k < 2) await player.run(2000)
    }
  },
  async lose(player) {
    for (let k = 0; k < 3; k++) {
      const next = await pick(player, false)
      if (k < 2) await player.press(next)
    }
  },
  won: { right: 3, wrong: 1, target: 3, c_right: 3, score: 186 },
  lost: { right: 0, wrong: 3, target: 3, c_right: 0, score: 0 },
} satisfies Play
