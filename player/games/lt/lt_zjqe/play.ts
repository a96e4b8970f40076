import type { Play } from '../../../../test/play.ts'
import type { Player } from '../../../../test/player.ts'

interface Game {
  blocks: { x: number; y: number; level: number }[]
}

const blocks = (player: Player, out: boolean) =>
  player
    .game(({ blocks }: Game) => blocks.map(({ x, y, level }) => ({ x, y, level })))
    .then(all => all.filter(({ level }) => out === level > 0))

export default {
  async win(player) {
    for (const block of await blocks(player, true)) {
      await player.press(block)
      await player.run(250)
    }
    await player.run(5000)
  },
  async lose(player) {
    const [flat] = await blocks(player, false)
    for (let miss = 0; miss < 3; miss++) {
      await player.press(flat)
      await player.run(500)
    }
  },
  won: { right: 5, wrong: 0, target: 5, score: 110 },
  lost: { right: 0, wrong: 3, target: 5, score: 0 },
  eyes: ({ blocks, penguin }) => {
    const [flat] = blocks
    const standsOut = blocks.find(({ level }: { level: number }) => level)
    return { left: [flat.leftEye], right: [flat.rightEye], both: [penguin], nearestFirst: [standsOut, flat] }
  },
} satisfies Play
