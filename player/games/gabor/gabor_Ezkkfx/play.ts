import type { Play } from '../../../../test/play.ts'
import type { Player } from '../../../../test/player.ts'
import type { Direction } from '../../shared/directions.ts'
import { pressArrow } from '../../shared/press-arrow.play.ts'

const opening = (player: Player) => player.game(({ direction }: { direction: Direction }) => direction)

export default {
  async win(player) {
    for (let trial = 0; trial < 3; trial++) await pressArrow(player, await opening(player))
  },
  async lose(player) {
    await pressArrow(player, (await opening(player)) === 'up' ? 'down' : 'up')
  },
  won: { right: 3, wrong: 0, remain: 0, score: 195 },
  lost: { right: 0, wrong: 1, remain: 2, score: 0 },
} satisfies Play
