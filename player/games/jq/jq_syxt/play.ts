import type { Play } from '../../../../test/play.ts'
import type { Player } from '../../../../test/player.ts'
import type { Point, Sprite } from '../../../stage/actor.ts'

interface Game {
  player: Sprite
  fans: { sprite: Sprite; speed: Point }[]
  round: { live: boolean }
  width: number
  height: number
}

const look = (player: Player) =>
  player.game(({ player, fans, round, width, height }: Game) => ({
    live: round.live,
    at: { x: player.x, y: player.y },
    side: player.width,
    fans: fans.map(({ sprite: { x, y, width, height }, speed }) => ({ x, y, width, height, speed })),
    middle: { x: width / 2, y: height * 0.52 },
    reach: { x: height * 0.5, y: height * 0.32 },
  }))

type Look = Awaited<ReturnType<typeof look>>

/** How near the monsters come to a place in the next half second. */
const room = ({ fans, side }: Look, at: Point) =>
  Math.min(
    ...fans.flatMap(({ x, y, width, height, speed }) =>
      [0, 10, 20, 30].map(steps => {
        const across = Math.abs(x + steps * speed.x - at.x) - (width + side) / 2
        return Math.max(across, Math.abs(y + steps * speed.y - at.y) - (height + side) / 2)
      }),
    ),
  )

export default {
  /** Leads the square to the place between the walls that's furthest from all monsters. */
  async win(player) {
    await player.hold((await look(player)).at)
    for (;;) {
      const now = await look(player)
      if (!now.live) break
      const { middle, reach } = now
      const places = [...Array(63).keys()].map(k => ({
        x: middle.x + ((k % 9) / 4 - 1) * reach.x,
        y: middle.y + (Math.floor(k / 9) / 3 - 1) * reach.y,
      }))
      await player.move(places.sort((a, b) => room(now, b) - room(now, a))[0])
      await player.run(200)
    }
    await player.letGo()
  },
  /** Leads the square against the upper wall after a second. */
  async lose(player) {
    const { at } = await look(player)
    await player.hold(at)
    await player.run(1050)
    await player.move({ x: at.x, y: 20 })
    await player.run(100)
    await player.letGo()
  },
  won: { target: 20, u_time: 20, score: 500 },
  lost: { target: 20, u_time: 1, score: 0 },
} satisfies Play
