import type { Play } from '../../../../test/play.ts'
import type { Player } from '../../../../test/player.ts'

interface Hole {
  x: number
  y: number
  peg: { visible: boolean }
}

interface Game {
  holes: Hole[]
  between(from: Hole, to: Hole): unknown
  round: { live: boolean }
}

/** Finds a jump that can still be made, if there is any. */
const jump = (player: Player) =>
  player.game((game: Game) => {
    const place = ({ x, y }: Hole) => ({ x, y })
    for (const from of game.holes.filter(({ peg }) => peg.visible)) {
      const to = game.holes.find(hole => !hole.peg.visible && game.between(from, hole))
      if (to && game.round.live) return { from: place(from), to: place(to) }
    }
  })

export default {
  async win(player) {
    for (let next = await jump(player); next; next = await jump(player)) await player.drag(next.from, next.to)
  },
  async lose(player) {
    const { from, to } = (await jump(player))!
    // A peg that is dropped beside the marker isn't in the hole.
    await player.drag(from, { x: to.x + 12, y: to.y })
    await player.run(240_000)
  },
  won: { wrong: 0, success: 1 },
  lost: { right: 0, wrong: 1, success: 0, score: 0 },
} satisfies Play
