import type { Play } from '../../../../test/play.ts'
import type { Player } from '../../../../test/player.ts'
import type { Point } from '../../../stage/actor.ts'

interface Game {
  field: Point
  maze: { start: Point; ends: Point[] }
}

const zones = (player: Player) =>
  player.game(({ field, maze }: Game) => {
    const place = ({ x, y }: Point) => ({ x: field.x + x, y: field.y + y })
    return { start: place(maze.start), end: place(maze.ends[0]) }
  })

/** Leads the pointer from one place to another, step by step. */
async function lead(player: Player, from: Point, to: Point) {
  for (let step = 0; step <= 10; step++) {
    await player.move({ x: from.x + ((to.x - from.x) * step) / 10, y: from.y + ((to.y - from.y) * step) / 10 })
    await player.run(50)
  }
}

export default {
  async win(player) {
    const { start, end } = await zones(player)
    await lead(player, start, end)
  },
  async lose(player) {
    const { start } = await zones(player)
    for (let touch = 0; touch < 5; touch++) await lead(player, start, { x: start.x, y: start.y - 40 })
  },
  won: { right: 1, wrong: 0, score: 150 },
  lost: { right: 0, wrong: 5, score: 0 },
} satisfies Play
