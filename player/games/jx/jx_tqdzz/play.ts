import type { Play } from '../../../../test/play.ts'
import type { Player } from '../../../../test/player.ts'
import type { Point } from '../../../stage/actor.ts'
import { lead } from '../../shared/lead.play.ts'

interface Ring extends Point {
  height: number
  colour: number
}
interface Game {
  level: { room: number }
  layer: { width: number; height: number }
  poles: { post: { top: number }; rings: Ring[] }[]
  view: { plate: { width: number; height: number }; lifted: Point; spots: { dot: Point }[] }
}

type Stacks = readonly (readonly number[])[]
interface Plan {
  stacks: Stacks
  moves: { from: number; to: number }[]
}

/** How many positions `plan` keeps after each move: the most promising ones. */
const FOLLOWED = 300

/** Sorts the rings in few moves, and waits `ms` after each. */
export async function sortRings(player: Player, ms: number) {
  const { stacks, room } = await player.game(({ poles, level }: Game) => ({
    stacks: poles.map(({ rings }) => rings.map(({ colour }) => colour)),
    room: level.room,
  }))
  for (const { from, to } of plan(stacks, room)) {
    const pointer = await lift(player, from)
    const way = await player.game(({ view, layer }: Game) => ({
      from: { x: view.lifted.x, y: view.lifted.y },
      dots: view.spots.map(({ dot: { x, y } }) => ({ x, y })),
      across: layer.width / view.plate.width,
      down: layer.height / view.plate.height,
    }))
    await player.move({
      x: pointer.x + (way.dots[to].x - way.from.x) * way.across,
      y: pointer.y + (way.dots[to].y - way.from.y) * way.down,
    })
    await player.letGo()
    await player.run(ms)
  }
}

/** Pulls the top ring up until it's off its pole. */
async function lift(player: Player, pole: number) {
  const places = await player.game(({ poles }: Game) =>
    poles.map(({ post, rings }) => {
      const { x = 0, y = 0, height = 0 } = rings.at(-1) ?? {}
      return { x, y, height, tip: post.top }
    }),
  )
  const { x, y, height, tip } = places[pole]
  const grip = { x, y: y - height / 2 }
  const free = { x, y: tip + height / 2 }
  await player.hold(grip)
  await lead(player, height, grip, free)
  return free
}

function plan(stacks: Stacks, room: number) {
  const rings = stacks.flat().length
  let plans: Plan[] = [{ stacks, moves: [] }]
  while (sorted(plans[0].stacks) < rings) {
    const known = new Map<string, Plan>()
    for (const next of plans.flatMap(plan => movesFrom(plan, room))) {
      known.set(JSON.stringify([...next.stacks].sort()), next)
    }
    plans = [...known.values()].sort((a, b) => sorted(b.stacks) - sorted(a.stacks)).slice(0, FOLLOWED)
  }
  return plans[0].moves
}

function movesFrom({ stacks, moves }: Plan, room: number): Plan[] {
  return stacks.flatMap((stack, from) =>
    stacks.flatMap((other, to) => {
      if (from === to || !stack.length || other.length === room) return []
      const next = stacks.map((one, k) => (k === from ? one.slice(0, -1) : k === to ? [...one, stack.at(-1)!] : one))
      return { stacks: next, moves: [...moves, { from, to }] }
    }),
  )
}

/** Rings that needn't move any more: of each kind those that lie together at the bottom of one pole. */
function sorted(stacks: Stacks) {
  const most = new Map<number, number>()
  for (const [first, ...others] of stacks.filter(({ length }) => length)) {
    const other = others.findIndex(ring => ring !== first)
    const count = 1 + (other < 0 ? others.length : other)
    most.set(first, Math.max(most.get(first) ?? 0, count))
  }
  return [...most.values()].reduce((sum, count) => sum + count, 0)
}

export default {
  win: player => sortRings(player, 600),
  async lose(player) {
    await lift(player, 0)
    await player.letGo()
    await player.run(60_000)
  },
  won: { right: 1, wrong: 0, move: 1, score: 450 },
  lost: { score: 0 },
} satisfies Play
