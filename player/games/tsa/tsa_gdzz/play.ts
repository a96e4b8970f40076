import type { Play } from '../../../../test/play.ts'
import type { Player } from '../../../../test/player.ts'
import type { Point } from '../../../stage/actor.ts'
import { lead } from '../../shared/lead.play.ts'

interface Game {
  point: Point & { height: number }
  circle: Point
  round: { live: boolean }
}

export const look = (player: Player) =>
  player.game(({ point, circle, round }: Game) => ({
    size: point.height,
    point: { x: point.x, y: point.y },
    circle: { x: circle.x, y: circle.y },
    live: round.live,
  }))

export async function hold(player: Player) {
  const { point } = await look(player)
  await player.hold(point)
}

/** Keeps the point on the circle until the round is over, or for `ms`. */
export async function follow(player: Player, ms = Number.POSITIVE_INFINITY) {
  await hold(player)
  for (let time = 0; time < ms; time += 250) {
    const { size, point, circle, live } = await look(player)
    if (!live) break
    await lead(player, size, point, circle)
    await player.run(250)
  }
  await player.letGo()
}

export default {
  win: follow,
  async lose(player) {
    await hold(player)
    const { point } = await look(player)
    await player.move({ x: point.x + 5, y: point.y })
    await player.letGo()
  },
  won: { target: 30, u_time: 31, score: 465 },
  lost: { target: 30, u_time: 2, score: 30 },
  eyes: game => {
    const { circle, point, circleEye } = game
    return circleEye === 'left'
      ? { left: [circle], right: [point], both: [] }
      : { left: [point], right: [circle], both: [] }
  },
} satisfies Play
