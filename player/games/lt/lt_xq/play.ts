import type { Play } from '../../../../test/play.ts'
import type { Player } from '../../../../test/player.ts'

interface Game {
  stones: { x: number; y: number; level: number }[]
  height: number
  width: number
}

const stones = (player: Player) =>
  player.game(({ stones }: Game) => stones.map(({ x, y, level }) => ({ x: x + 20, y: y + 20, level })))

async function go(player: Player) {
  await player.press(await player.game(({ width, height }: Game) => ({ x: width / 2, y: height * 0.92 })))
}

export default {
  async win(player) {
    for (let stone = 0; stone < 5; stone++) {
      for (let all = await stones(player); all[stone].level !== all[0].level; all = await stones(player)) {
        await player.press(all[stone])
      }
    }
    await go(player)
    await player.run(6000)
  },
  async lose(player) {
    await go(player)
    await player.run(6000)
  },
  won: { right: 1, target: 60, score: 180 },
  lost: { right: 0, target: 60, score: 0 },
  eyes: game => ({
    left: [game.stones[0].leftEye],
    right: [game.stones[0].rightEye],
    both: [game.bone],
  }),
} satisfies Play
