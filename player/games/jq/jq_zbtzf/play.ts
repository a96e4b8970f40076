import type { Play } from '../../../../test/play.ts'
import type { Point } from '../../../stage/actor.ts'

interface Game {
  words: Point[]
}

export default {
  async win(player) {
    await player.press(await player.game(({ words }: Game) => ({ x: words.at(-1)!.x, y: words.at(-1)!.y })))
  },
  /** A press beside all characters doesn't count, one on a wrong character loses. */
  async lose(player) {
    await player.press({ x: 5, y: 570 })
    await player.press(await player.game(({ words: [{ x, y }] }: Game) => ({ x, y })))
  },
  won: { right: 1, wrong: 0, target: 1, score: 75 },
  lost: { right: 0, wrong: 1, target: 1, score: 0 },
} satisfies Play
