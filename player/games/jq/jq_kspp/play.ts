import type { Play } from '../../../../test/play.ts'
import type { Player } from '../../../../test/player.ts'
import type { Point } from '../../../stage/actor.ts'
import { pressArrow } from '../../shared/press-arrow.play.ts'

interface Game {
  currFrame: number
  lastFrame: number
  go: Point
}

const begin = async (player: Player) => player.press(await player.game(({ go: { x, y } }: Game) => ({ x, y })))

/** First answers while the picture still slides, which doesn't count; then answers rightly or wrongly. */
async function answer(player: Player, rightly: boolean) {
  await pressArrow(player, 'left')
  await player.run(1500)
  const isSame = await player.game((game: Game) => game.currFrame === game.lastFrame)
  await pressArrow(player, isSame === rightly ? 'right' : 'left')
}

export default {
  async win(player) {
    await begin(player)
    for (const rightly of [false, true, true, true, true, true, true]) await answer(player, rightly)
  },
  async lose(player) {
    await begin(player)
    await answer(player, true)
    for (let k = 0; k < 8; k++) await answer(player, false)
  },
  won: { right: 6, wrong: 1, target: 80, score: 95 },
  lost: { right: 1, wrong: 8, target: 80, score: 0 },
} satisfies Play
