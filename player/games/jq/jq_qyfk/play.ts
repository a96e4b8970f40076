import type { Play } from '../../../../test/play.ts'
import type { Player } from '../../../../test/player.ts'
import type { Point } from '../../../stage/actor.ts'
import { lead } from '../../shared/lead.play.ts'

interface Game {
  rings: Point[]
}

const rings = (player: Player) => player.game((game: Game) => game.rings.map(({ x, y }) => ({ x, y })))

export default {
  /** Lets the figure go twice: half way, and then a little beside the middle of the ring. */
  async win(player) {
    const [start, end] = await rings(player)
    const halfWay = { x: (start.x + end.x) / 2, y: (start.y + end.y) / 2 }
    await player.run(2100)
    await player.drag(start, halfWay)
    await player.run(100)
    await player.drag(halfWay, { x: end.x + 20, y: end.y - 20 })
    await player.run(100)
  },
  /** Leads the figure against the edge. */
  async lose(player) {
    const [start] = await rings(player)
    await player.hold(start)
    await lead(player, 40, start, { x: start.x, y: 2 })
    await player.run(100)
    await player.letGo()
  },
  won: { u_time: 2, score: 250 },
  lost: { u_time: 0, score: 0 },
} satisfies Play
