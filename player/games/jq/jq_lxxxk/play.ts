import type { Play } from '../../../../test/play.ts'
import type { Player } from '../../../../test/player.ts'
import type { Point } from '../../../stage/actor.ts'

interface Game {
  cells: Point[]
  faces: { kind: number; cell: Point; vanishing?: true }[]
}

/** The way over neighbouring cells that links most faces of one kind. It turns back at dead ends and at other kinds. */
const findWay = (player: Player) =>
  player.game(({ cells, faces }: Game) => {
    const pitch = cells[1].y - cells[0].y
    const faceIn = (cell: Point) => faces.find(face => face.cell === cell && !face.vanishing)
    const ways = faces.map(({ kind, cell: first }) => {
      const seen = new Set([first])
      const way: Point[] = []
      const go = (cell: Point) => {
        way.push({ x: cell.x, y: cell.y })
        for (const next of cells) {
          if (seen.has(next) || Math.hypot(next.x - cell.x, next.y - cell.y) > 1.2 * pitch) continue
          if ((faceIn(next)?.kind ?? kind) !== kind) continue
          seen.add(next)
          go(next)
          way.push({ x: cell.x, y: cell.y })
        }
      }
      go(first)
      return { way, linked: [...seen].filter(faceIn).length }
    })
    return ways.reduce((a, b) => (b.linked > a.linked ? b : a)).way
  })

/** Draws a line along the way. A straight stretch up or down is one quick move. */
async function draw(player: Player, way: Point[]) {
  const [first, ...bends] = way.filter(({ x, y }, k) => {
    const [before, after] = [way[k - 1], way[k + 1]]
    return x !== before?.x || x !== after?.x || y - before.y !== after.y - y
  })
  await player.hold(first)
  for (const place of bends) await player.move(place)
  await player.letGo()
}

export default {
  async win(player) {
    while (!(await player.state(({ game_paused }) => game_paused))) {
      await draw(player, await findWay(player))
      await player.run(500)
    }
  },
  /** A flick across the whole board meets faces that differ, so the line breaks and links none. */
  async lose(player) {
    const ends = await player.game(({ cells }: Game) => [cells[5], cells[115]].map(({ x, y }) => ({ x, y })))
    await draw(player, ends)
    await player.run(65_000)
  },
  won: { wrong: 0, target: 600 },
  lost: { right: 0, wrong: 1, target: 600, score: 0 },
} satisfies Play
