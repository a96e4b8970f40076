import type { Play } from '../../../../test/play.ts'
import type { Player } from '../../../../test/player.ts'

interface Game {
  rocks: { actors: { actors: { x: number; y: number; apart: number }[] }[] }
}

/** Clicks the rock that stands out, or another, and waits until the ram has landed or falls. */
async function click(player: Player, isOdd: boolean) {
  const rocks = await player.game(({ rocks }: Game) =>
    rocks.actors.at(-1)!.actors.map(({ x, y, apart }) => ({ x, y, apart: Math.abs(apart) })),
  )
  const widest = Math.max(...rocks.map(({ apart }) => apart))
  const { x, y } = rocks.find(({ apart }) => (apart === widest) === isOdd)!
  await player.press({ x, y: y - 10 })
  await player.run(1200)
}

export default {
  async win(player) {
    for (let k = 0; k < 3; k++) await click(player, true)
  },
  async lose(player) {
    await click(player, true)
    await click(player, false)
  },
  won: { right: 3, wrong: 0, target: 3, score: 96 },
  lost: { right: 1, wrong: 1, target: 3, score: 32 },
  eyes: ({ rocks }) => {
    const [rock] = rocks.actors[0].actors
    return { left: [rock.leftEye], right: [rock.rightEye], both: [] }
  },
} satisfies Play
