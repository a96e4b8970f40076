import type { Play } from '../../../../test/play.ts'
import type { Player } from '../../../../test/player.ts'
import type { Point } from '../../../stage/actor.ts'

interface Game {
  fans: { whole: Point; side: number; isGreen: boolean; speed: number }[]
  player: Point
  side: number
  round: { live: boolean }
  width: number
  height: number
}

interface Fan extends Point {
  side: number
  isGreen: boolean
  speed: number
}

const look = (player: Player) =>
  player.game(({ fans, player, side, round, width, height }: Game) => ({
    live: round.live,
    blob: { x: player.x, y: player.y, side },
    fans: fans.map(({ whole: { x, y }, side, isGreen, speed }) => ({ x, y, side, isGreen, speed })),
    field: {
      left: width / 2 - 0.38 * height,
      right: width / 2 + 0.38 * height,
      top: 0.22 * height,
      bottom: 0.8 * height,
    },
  }))

/** How near a creature comes to a place in the next half second. */
const apart = (fan: Fan, at: Point) =>
  Math.min(
    ...[0, 10, 20, 30].map(steps => Math.max(Math.abs(fan.x + steps * fan.speed - at.x), Math.abs(fan.y - at.y))),
  ) -
  fan.side / 2

/** Leads the blob to the places that `next` chooses. It leaps there, so only the places themselves must be safe. */
async function play(
  player: Player,
  next: (places: Point[], now: Awaited<ReturnType<typeof look>>) => Point | undefined,
) {
  const { blob } = await look(player)
  await player.move({ x: blob.x + 3, y: blob.y })
  await player.run(50)
  for (;;) {
    const now = await look(player)
    if (!now.live) return
    const { left, right, top, bottom } = now.field
    const isInside = ({ x, y }: Point) => x > left && x < right && y > top && y < bottom
    const grid = [...Array(70).keys()].map(k => ({
      x: left + ((k % 10) + 0.5) * ((right - left) / 10),
      y: top + (Math.floor(k / 10) + 0.5) * ((bottom - top) / 7),
    }))
    const to = next([...now.fans.filter(isInside), ...grid], now)
    if (to) await player.move(to)
    await player.run(250)
  }
}

export default {
  /** Leads the blob to a green creature that no red one is near, else to the place furthest from all red ones. */
  win: player =>
    play(player, (places, { fans, blob }) => {
      const red = fans.filter(fan => !fan.isGreen)
      const room = (at: Point) => Math.min(1000, ...red.map(fan => apart(fan, at)))
      const green = fans.filter(fan => fan.isGreen && places.includes(fan) && room(fan) > blob.side)
      return green[0] ?? [...places].sort((a, b) => room(b) - room(a))[0]
    }),
  lose: player => play(player, (places, { fans }) => fans.find(fan => !fan.isGreen && places.includes(fan))),
  won: { wrong: 0, rate: 1 },
  lost: { wrong: 1 },
} satisfies Play
