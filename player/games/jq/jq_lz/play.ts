import type { Play } from '../../../../test/play.ts'
import type { Player } from '../../../../test/player.ts'
import type { Point } from '../../../stage/actor.ts'

interface Game {
  chain: { place: number; colour: number }[]
  shot?: { sprite: Point; colour: number; flies: boolean }
  rings: (Point & { width: number })[]
  path: Point[]
  level: { moveRate: number }
  height: number
  round: { live: boolean }
}

/** Where each egg will have rolled by the time a shot from below reaches it. */
const look = (player: Player) =>
  player.game(({ chain, shot, rings, path, level, height, round }: Game) => {
    const speed = height / 768
    const meet = (place: number) => {
      const y = path[Math.round(place)].y
      const ms = (0.865 * height - y) / speed
      return path[Math.min(Math.round(place + ms / level.moveRate), path.length - 1)]
    }
    return {
      live: round.live,
      eggs: chain.map(({ place, colour }) => ({ x: meet(place).x, y: meet(place).y, colour })),
      colour: shot && !shot.flies ? shot.colour : undefined,
      rings: rings.map(({ x, y, width }) => ({ x, y, width })),
      y: 0.9 * height,
    }
  })

type Look = Awaited<ReturnType<typeof look>>

/** An egg of this colour that a shot from below would strike first, best beside another of its colour. */
function choose({ eggs, rings }: Look, colour: number) {
  const isOpen = ({ x, y }: Point) =>
    eggs.every(other => other.y <= y + 9 || Math.abs(other.x - x) > 38) &&
    rings.every(ring => ring.y < y || Math.abs(ring.x - x) > ring.width / 2 + 20)
  const equal = eggs.filter(egg => egg.colour === colour && isOpen(egg))
  const hasTwin = (egg: (typeof eggs)[number]) => [-1, 1].some(k => eggs[eggs.indexOf(egg) + k]?.colour === colour)
  return equal.find(hasTwin) ?? equal[0]
}

export default {
  async win(player) {
    for (;;) {
      const now = await look(player)
      if (!now.live) return
      // If no egg is worth a shot, aims at a flower, which swallows the bead.
      const { x } = (now.colour && choose(now, now.colour)) || now.rings[1]
      if (now.colour) await player.press({ x, y: now.y })
      await player.run(200)
    }
  },
  lose: player => player.run(50_000),
  won: { remain: 0 },
  lost: { right: 0, remain: 8, score: 0 },
} satisfies Play
