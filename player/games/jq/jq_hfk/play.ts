import type { Play } from '../../../../test/play.ts'
import type { Player } from '../../../../test/player.ts'
import type { Point } from '../../../stage/actor.ts'

interface Fan extends Point {
  kind: number
  speed: Point
}

interface Game {
  fans: { sprite: Point; kind: number; speed: Point }[]
  pointer: Point
  round: { live: boolean }
}

const look = (player: Player) =>
  player.game(({ fans, pointer, round }: Game) => ({
    live: round.live,
    pointer: { x: pointer.x, y: pointer.y },
    fans: fans.map(({ sprite: { x, y }, kind, speed }) => ({ x, y, kind, speed })),
  }))

const isGood = ({ kind }: Fan) => kind % 2 === 1
const far = (a: Point, b: Point) => Math.hypot(a.x - b.x, a.y - b.y)
const after = ({ x, y, speed }: Fan, steps: number) => ({ x: x + steps * speed.x, y: y + steps * speed.y })

/** How near the pinwheel comes to a bad thing in the next half second on its way to `to`. */
function room(from: Point, to: Point, bad: Fan[]) {
  const distances = [0, 3, 6, 10, 15, 22, 30].flatMap(steps => {
    const left = (5 / 6) ** steps
    const at = { x: to.x + left * (from.x - to.x), y: to.y + left * (from.y - to.y) }
    return bad.map(fan => far(at, after(fan, steps)))
  })
  return Math.min(...distances, 1000)
}

/** The nearest good thing if the way is free, else the safest place. */
function choose(pointer: Point, fans: Fan[]) {
  const bad = fans.filter(fan => !isGood(fan))
  const good = fans.filter(isGood).map(fan => after(fan, 12))
  const free = good.filter(to => room(pointer, to, bad) > 55 && to.x > 40 && to.x < 980 && to.y > 40 && to.y < 536)
  if (free.length) return free.sort((a, b) => far(a, pointer) - far(b, pointer))[0]
  const around = [...Array(24).keys()].map(k => ({
    x: Math.min(Math.max(pointer.x + 50 * (1 + (k % 3)) * Math.cos(k), 40), 980),
    y: Math.min(Math.max(pointer.y + 50 * (1 + (k % 3)) * Math.sin(k), 40), 536),
  }))
  return [pointer, ...around].sort((a, b) => room(pointer, b, bad) - room(pointer, a, bad))[0]
}

async function play(player: Player, next: (pointer: Point, fans: Fan[]) => Point | undefined) {
  await player.press({ x: 512, y: 288 })
  for (;;) {
    const { live, pointer, fans } = await look(player)
    if (!live) return
    await player.move(next(pointer, fans) ?? pointer)
    await player.run(100)
  }
}

export default {
  win: player => play(player, choose),
  lose: player => play(player, (_, fans) => fans.find(fan => !isGood(fan))),
  won: { right: 15, wrong: 0, target: 15, score: 225 },
  lost: { wrong: 1, target: 15 },
} satisfies Play
