import type { Play } from '../../../../test/play.ts'
import type { Player } from '../../../../test/player.ts'
import type { Sprite } from '../../../stage/actor.ts'

interface Game {
  words: Sprite[]
  targetIndex: number
}

/** A second press, while the answer blinks, changes nothing. */
async function click(player: Player, isRight: boolean) {
  const places = await player.game(({ words, targetIndex }: Game) => {
    const [right, wrong] = [words[targetIndex], words[targetIndex ? 0 : 1]]
    return [right, wrong].map(({ x, y }) => ({ x: x + 20, y: y - 20 }))
  })
  const [first, second] = isRight ? places : places.reverse()
  await player.press(first)
  await player.run(500)
  await player.press(second)
}

export default {
  win: player => click(player, true),
  lose: player => click(player, false),
  won: { right: 1, wrong: 0, target: 1, score: 60 },
  lost: { right: 0, wrong: 1, target: 1, score: 0 },
} satisfies Play
