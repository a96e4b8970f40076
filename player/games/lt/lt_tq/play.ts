import type { Play } from '../../../../test/play.ts'
import type { Player } from '../../../../test/player.ts'
import type { DepthPair } from '../../../stage/depth-pair.ts'

interface Ball {
  x: number
  y: number
  level?: number
}

interface Game {
  layer: { scene: { actors: Ball[] } }
}

/** Clicks the nearest ball, or another one. */
async function kick(player: Player, nearest: boolean) {
  const balls = await player.game(({ layer }: Game) =>
    layer.scene.actors.filter(({ level }) => level !== undefined).map(({ x, y, level }) => ({ x, y, level })),
  )
  await player.press(balls.find(({ level }) => level === Number(nearest))!)
}

export default {
  async win(player) {
    for (let goal = 0; goal < 3; goal++) {
      await kick(player, true)
      await player.run(2100)
    }
  },
  async lose(player) {
    for (let life = 0; life < 3; life++) {
      await player.run(1000)
      await kick(player, false)
      await player.run(300)
    }
  },
  won: { right: 3, wrong: 0, target: 3, score: 180 },
  lost: { right: 0, wrong: 3, target: 3, score: 0 },
  eyes: game => {
    const balls: (DepthPair & { level?: number })[] = game.layer.scene.actors
    const nearest = balls.find(({ level }) => level === 1)!
    const other = balls.find(({ level }) => level === 0)!
    return { left: [other.leftEye], right: [other.rightEye], both: [], nearestFirst: [nearest, other] }
  },
} satisfies Play
