import type { Player } from '../../../test/player.ts'
import type { Point } from '../../stage/actor.ts'

/** Leads a held thing of this `size` to a place, in moves so short that it's never left behind. */
export async function lead(player: Player, size: number, from: Point, to: Point) {
  const moves = Math.ceil((3 * Math.max(Math.abs(to.x - from.x), Math.abs(to.y - from.y))) / size)
  for (let k = 1; k <= moves; k++) {
    const share = k / moves
    await player.move({ x: from.x + (to.x - from.x) * share, y: from.y + (to.y - from.y) * share })
  }
}
