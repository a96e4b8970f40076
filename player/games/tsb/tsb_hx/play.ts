import type { Play } from '../../../../test/play.ts'
import type { Player } from '../../../../test/player.ts'
import type { Box } from '../../shared/contact.ts'
import { pressArrow } from '../../shared/press-arrow.play.ts'

interface Game {
  height: number
  hit: Box
  things: { sprite: Box; isCake: boolean }[]
  waiting: boolean
  round: { live: boolean }
}

/** For each thing, in design pixels: how far right the skier must go to touch it, and how far above the skis it is. */
const look = (player: Player) =>
  player.game(({ height, hit, things, waiting, round }: Game) => {
    const unit = height / 768
    const ahead = things.filter(({ sprite }) => sprite.top < hit.bottom)
    const places = ahead.map(({ sprite: { left, right, bottom }, isCake }) => ({
      isCake,
      from: (left - hit.right) / unit,
      to: (right - hit.left) / unit,
      far: (hit.top - bottom) / unit,
    }))
    return { live: round.live, waiting, things: places }
  })

type Thing = Awaited<ReturnType<typeof look>>['things'][number]

/** The shortest way to a wanted thing that touches no other, neither now nor soon. */
function choose(things: Thing[], forCakes: boolean) {
  const others = things.filter(({ isCake }) => isCake !== forCakes)
  const isFree = (way: number) =>
    others.every(({ from, to, far }) => {
      const [least, most] = far < 10 ? [Math.min(way, 0), Math.max(way, 0)] : [way, way]
      return far > 70 || most < from - 8 || least > to + 8
    })
  const ways = Array.from({ length: 81 }, (_, k) => (k % 2 ? -6 : 6) * k).filter(isFree)
  const wanted = things.find(({ isCake }) => isCake === forCakes)
  return ways.find(way => wanted && way > wanted.from + 15 && way < wanted.to - 15) ?? ways[0] ?? 0
}

async function ride(player: Player, forCakes: boolean) {
  for (let now = await look(player); now.live; now = await look(player)) {
    if (now.waiting) await pressArrow(player, 'up')
    const way = choose(now.things, forCakes)
    if (way) await pressArrow(player, way < 0 ? 'left' : 'right', (Math.abs(way) / 360) * 1000)
    else await player.run(300)
  }
}

export default {
  win: player => ride(player, true),
  lose: player => ride(player, false),
  won: { right: 5, wrong: 0, target: 5, score: 300 },
  lost: { right: 0, wrong: 3, target: 5, score: 0 },
  eyes: game => {
    const things = Array.from({ length: 20 }, () => game.addThing())
    const [left, right] = ['left', 'right'].map(eye => things.find(thing => thing.eye === eye))
    for (const thing of things) if (thing !== left && thing !== right) thing.remove()
    // Puts both things on the ski run, whose magenta gives each eye its own colour.
    right.x = game.width / 2
    left.x = right.right
    // The round goes on, and the skier mustn't run into things that were added only to be looked at.
    game.things = []
    return { left: [left], right: [right], both: [game.skier] }
  },
} satisfies Play
