import type { Play } from '../../../../test/play.ts'
import type { Player } from '../../../../test/player.ts'
import { pressArrow } from '../../shared/press-arrow.play.ts'

interface Game {
  column: number
  drops: { column: number; row: number }[]
  round: { live: boolean }
}

const look = (player: Player) =>
  player.game(({ column, drops, round }: Game) => ({
    column,
    live: round.live,
    next: drops.filter(({ row }) => row === 8).map(drop => drop.column),
  }))

export default {
  /** Steps aside just before a rock comes down. */
  async win(player) {
    for (;;) {
      const { column, live, next } = await look(player)
      if (!live) return
      if (!next.includes(column)) await player.run(300)
      else {
        const free = [...Array(13).keys()].filter(k => !next.includes(k))
        const nearest = free.sort((a, b) => Math.abs(a - column) - Math.abs(b - column))[0]
        for (let k = 0; k < Math.abs(nearest - column); k++) {
          await pressArrow(player, nearest < column ? 'left' : 'right')
        }
      }
    }
  },
  /** Waits beneath a rock. */
  async lose(player) {
    for (;;) {
      const { column, live, next } = await look(player)
      if (!live) return
      if (!next.length || next.includes(column)) await player.run(200)
      else await pressArrow(player, next[0] < column ? 'left' : 'right')
    }
  },
  won: { target: 180, score: 180 },
  lost: { target: 180, score: 0 },
} satisfies Play
