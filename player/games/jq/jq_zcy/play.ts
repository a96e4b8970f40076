import type { Play } from '../../../../test/play.ts'
import type { Player } from '../../../../test/player.ts'
import type { Sprite } from '../../../stage/actor.ts'

interface Game {
  places: { left: Sprite; right: Sprite; differs: boolean }[]
}

const places = (player: Player) =>
  player.game((game: Game) =>
    game.places.map(({ left, right, differs }) => ({
      left: { x: left.x, y: left.y },
      right: { x: right.x, y: right.y },
      differs,
    })),
  )

export default {
  /** Clicks two found differences again: a miss, except on the left if the difference was found on the right. */
  async win(player) {
    const [first, second, ...others] = (await places(player)).filter(({ differs }) => differs)
    await player.press(first.right)
    await player.press(first.left)
    await player.press(second.left)
    await player.press(second.right)
    await player.press(second.left)
    for (const { right } of others) await player.press(right)
  },
  async lose(player) {
    const all = await places(player)
    const same = all.filter(({ differs }) => !differs)
    await player.press(all.find(({ differs }) => differs)!.left)
    for (const { left } of same.slice(0, 3)) await player.press(left)
    for (const { right } of same.slice(0, 2)) await player.press(right)
  },
  won: { right: 4, wrong: 2, target: 4, score: 216 },
  lost: { right: 1, wrong: 5, target: 4, score: 54 },
} satisfies Play
