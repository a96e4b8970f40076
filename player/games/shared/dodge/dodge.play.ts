import type { Player } from '../../../../test/player.ts'
import type { Point } from '../../../stage/actor.ts'
import type { Box } from '../contact.ts'
import { lead } from '../lead.play.ts'

interface Game {
  mine: Point & { width: number; height: number }
  others: (Point & { speed: Point })[]
  walls: Box
  layer: { across: number }
  round: { live: boolean }
}

const look = (player: Player) =>
  player.game(({ mine, others, walls, layer, round }: Game) => ({
    mine: { x: mine.x, y: mine.y, width: mine.width, height: mine.height },
    others: others.map(({ x, y, speed }) => ({ x, y, speed })),
    walls,
    across: layer.across,
    live: round.live,
  }))

type Seen = Awaited<ReturnType<typeof look>>

/** If each eye has a half of the screen, a pixel of the game is `across` pixels wide for the pointer. */
const leadBall = (player: Player, { mine, across }: Seen, to: Point) =>
  lead(player, mine.height, { x: mine.x * across, y: mine.y }, { x: to.x * across, y: to.y })

async function hold(player: Player) {
  const seen = await look(player)
  await player.hold({ x: seen.mine.x * seen.across, y: seen.mine.y })
  await leadBall(player, seen, { x: seen.mine.x + 2, y: seen.mine.y })
}

const bounced = (at: number, from: number, to: number) => (at < from ? 2 * from - at : at > to ? 2 * to - at : at)

/** How close the other balls come to a place within the next half second, in widths of a ball. */
function room({ mine, others, walls }: Seen, at: Point) {
  const near = others.flatMap(({ x, y, speed }) =>
    [0, 0.1, 0.2, 0.3, 0.4, 0.5].map(later =>
      Math.hypot(
        at.x - bounced(x + later * speed.x, walls.left, walls.right),
        at.y - bounced(y + later * speed.y, walls.top, walls.bottom),
      ),
    ),
  )
  return Math.min(...near) / mine.width
}

/** Leads the ball to where there's most room, whenever another comes near. */
export async function evade(player: Player) {
  await hold(player)
  for (let seen = await look(player); seen.live; seen = await look(player)) {
    const { mine, walls } = seen
    if (room(seen, mine) < 2) {
      const places = [1, 2, 3, 4, 5].flatMap(column =>
        [1, 2, 3, 4, 5].map(row => ({
          x: walls.left + ((walls.right - walls.left) * column) / 6,
          y: walls.top + ((walls.bottom - walls.top) * row) / 6,
        })),
      )
      const best = places.reduce((a, b) => (room(seen, b) > room(seen, a) ? b : a))
      await leadBall(player, seen, best)
    }
    await player.run(250)
  }
  await player.letGo()
}

/** Drags the ball onto another. */
export async function touch(player: Player) {
  await hold(player)
  const seen = await look(player)
  await leadBall(player, seen, seen.others[0])
  await player.run(100)
  await player.letGo()
}
