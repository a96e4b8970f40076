import type { Play } from '../../../../test/play.ts'
import type { Player } from '../../../../test/player.ts'
import { pressArrow } from '../../shared/press-arrow.play.ts'

interface Game {
  isSame: boolean
}

async function answer(player: Player, rightly: boolean) {
  const isSame = await player.game((game: Game) => game.isSame)
  await pressArrow(player, isSame === rightly ? 'right' : 'left')
}

export default {
  /** A wrong answer takes all points, and the next right one counts as the first. */
  async win(player) {
    for (const rightly of [true, false, true, true, true]) await answer(player, rightly)
  },
  async lose(player) {
    await answer(player, true)
    for (let k = 0; k < 3; k++) await answer(player, false)
  },
  won: { right: 4, wrong: 1, target: 35, score: 63 },
  lost: { right: 1, wrong: 3, target: 35, score: 0 },
} satisfies Play
