import type { Play } from '../../../../test/play.ts'
import type { Player } from '../../../../test/player.ts'
import type { Actor } from '../../../stage/actor.ts'

interface Game {
  cats: { picture: Actor }[]
  order: { picture: Actor }[]
}

/** The cats that pop up, in their order, then the others. */
const cats = (player: Player) =>
  player.game(({ cats, order }: Game) =>
    [...order, ...cats.filter(cat => !order.includes(cat))].map(({ picture: { x, y } }) => ({ x, y })),
  )

/** Milliseconds after which cats can be clicked at precision 1. */
const SHOW = 3200

export default {
  /** Also clicks a cat during the show, and one that has been found already: neither changes anything. */
  async win(player) {
    const [first, second, third] = await cats(player)
    await player.press(third)
    await player.run(SHOW)
    for (const cat of [first, first, second]) await player.press(cat)
  },
  async lose(player) {
    const [first, , third] = await cats(player)
    await player.run(SHOW)
    for (const cat of [first, third]) await player.press(cat)
  },
  won: { right: 2, target: 2, score: 80 },
  lost: { right: 1, target: 2, score: 40 },
} satisfies Play
