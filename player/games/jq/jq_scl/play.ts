import type { Play } from '../../../../test/play.ts'
import type { Player } from '../../../../test/player.ts'
import { cards } from './measures.ts'

interface Game {
  cards: number[]
  wanted: number
}

/** Uncovers the food that is wanted, or another one. */
async function uncover(player: Player, isWanted: boolean) {
  const place = await player.game(({ cards, wanted }: Game) => [
    cards.indexOf(wanted),
    cards.findIndex(food => food !== wanted),
  ])
  const { width, height } = await player.state(({ game }) => ({ width: game!.width, height: game!.height }))
  const card = place[isWanted ? 0 : 1]
  const [left, top] = cards.corner
  const across = left + ((card % 4) + 0.5) * cards.across
  const down = top + (Math.floor(card / 4) + 0.5) * cards.down
  await player.press({ x: width / 2 + (across * height) / 768, y: (down * height) / 768 })
}

const SHOWN = 10_000

export default {
  /** First clicks a card before it's covered, which doesn't count. */
  async win(player) {
    await uncover(player, false)
    await player.run(SHOWN + 100)
    await uncover(player, true)
  },
  /** A wrong card in the last second: time is up before the answer has been shown. */
  async lose(player) {
    await player.run(SHOWN + 9500)
    await uncover(player, false)
    await uncover(player, true)
  },
  won: { right: 1, target: 1, score: 70 },
  lost: { right: 0, target: 1, score: 0 },
} satisfies Play
