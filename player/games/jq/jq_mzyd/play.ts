import type { Play } from '../../../../test/play.ts'
import type { Player } from '../../../../test/player.ts'
import type { Sprite } from '../../../stage/actor.ts'

interface Game {
  hats: Sprite[]
  holder: Sprite
}

/** Waits for the last swap, and picks the hat with the ball or another one. */
async function pick(player: Player, isRight: boolean) {
  await player.run(2300)
  const { right, wrong } = await player.game(({ hats, holder }: Game) => {
    const middle = ({ centerX: x, centerY: y }: Sprite) => ({ x, y })
    return { right: middle(holder), wrong: middle(hats.find(hat => hat !== holder)!) }
  })
  await player.press(isRight ? right : wrong)
  await player.run(1400)
}

async function goOn(player: Player) {
  const { width, height } = await player.state(({ game }) => ({ width: game!.width, height: game!.height }))
  await player.run(400)
  await player.press({ x: width / 2, y: (618 * height) / 768 })
}

export default {
  async win(player) {
    await pick(player, false)
    await goOn(player)
    for (let k = 0; k < 3; k++) {
      await pick(player, true)
      if (k < 2) await player.run(2000)
    }
  },
  async lose(player) {
    for (let k = 0; k < 3; k++) {
      await pick(player, false)
      if (k < 2) await goOn(player)
    }
  },
  won: { right: 3, wrong: 1, target: 3, c_right: 3, score: 186 },
  lost: { right: 0, wrong: 3, target: 3, c_right: 0, score: 0 },
} satisfies Play
