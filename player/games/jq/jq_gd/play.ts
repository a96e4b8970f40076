import type { Play } from '../../../../test/play.ts'
import type { Player } from '../../../../test/player.ts'
import { cornersOf, levels } from './mazes.ts'

interface Game {
  blockKey: number
  width: number
  height: number
}

/** The corners of the way through the maze, on the layer. */
async function wayOf(player: Player) {
  const { blockKey, width, height } = await player.game(({ blockKey, width, height }: Game) => ({
    blockKey,
    width,
    height,
  }))
  return cornersOf(levels[blockKey - 1]).map(([x, y]) => ({
    x: width / 2 + ((x - 512) * height) / 768,
    y: (y * height) / 768,
  }))
}

/** Presses the start button, which turns into the ball, and takes hold of the ball. */
async function take(player: Player) {
  const way = await wayOf(player)
  await player.press(way[0])
  await player.run(400)
  await player.hold(way[0])
  await player.run(50)
  return way
}

async function bump(player: Player) {
  const [start] = await take(player)
  await player.move({ x: start.x, y: 5 })
  await player.run(500)
  await player.letGo()
}

export default {
  /** Bumps into a wall once, then leads the ball from corner to corner, slowly enough for it to follow. */
  async win(player) {
    await bump(player)
    const [from, ...corners] = await take(player)
    let at = from
    for (const corner of corners) {
      const steps = Math.ceil(Math.hypot(corner.x - at.x, corner.y - at.y) / 60)
      for (let k = 1; k <= steps; k++) {
        await player.move({ x: at.x + ((corner.x - at.x) * k) / steps, y: at.y + ((corner.y - at.y) * k) / steps })
        await player.run(100)
      }
      await player.run(150)
      at = corner
    }
    await player.letGo()
  },
  async lose(player) {
    for (let k = 0; k < 3; k++) await bump(player)
  },
  won: { right: 1, wrong: 1, target: 180, score: 300 },
  lost: { right: 0, wrong: 3, target: 180, score: 0 },
} satisfies Play
