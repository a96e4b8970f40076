import type { Play } from '../../../../test/play.ts'
import type { Player } from '../../../../test/player.ts'
import { button } from './measures.ts'

interface Game {
  moveCow?: object
  width: number
  height: number
}

async function shoot(player: Player) {
  const { width, height } = await player.game(({ width, height }: Game) => ({ width, height }))
  const [across, down] = button.middle
  await player.press({ x: width / 2 + (across * height) / 768, y: (down * height) / 768 })
}

async function untilRun(player: Player) {
  while (!(await player.game(({ moveCow }: Game) => moveCow !== undefined))) await player.run(100)
}

export default {
  /** Wastes the first of five shots, then hits four cows early, which earns enough. */
  async win(player) {
    await shoot(player)
    for (let k = 0; k < 4; k++) {
      await untilRun(player)
      await shoot(player)
    }
  },
  /** One cow is hit, the next five get away. */
  async lose(player) {
    await untilRun(player)
    await shoot(player)
    for (let k = 0; k < 5; k++) {
      await untilRun(player)
      await player.run(1100)
    }
  },
  won: { right: 4, wrong: 0, target: 180 },
  lost: { right: 1, wrong: 5, target: 180 },
} satisfies Play
