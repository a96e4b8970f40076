import type { Play } from '../../../../test/play.ts'
import type { Player } from '../../../../test/player.ts'
import type { Point } from '../../../stage/actor.ts'

interface Game {
  options: { sprite: Point; index: number }[]
  titles: (Point & { index: number })[]
}

/** The silhouettes, each with its picture, and a picture that has none. */
const look = (player: Player) =>
  player.game(({ options, titles }: Game) => {
    const place = ({ x, y }: Point) => ({ x, y })
    const pictureOf = (index: number) => place(options.find(option => option.index === index)!.sprite)
    const decoy = options.find(({ index }) => titles.every(title => title.index !== index))!
    return {
      pairs: titles.map(title => ({ to: place(title), from: pictureOf(title.index) })),
      decoy: place(decoy.sprite),
    }
  })

export default {
  /** A wrong place costs no points, and 40 pixels beside the right one will do. */
  async win(player) {
    const { pairs, decoy } = await look(player)
    await player.drag(decoy, pairs[0].to)
    await player.drag(pairs[0].from, pairs[1].to)
    for (const { from, to } of pairs) await player.drag(from, { x: to.x + 40, y: to.y - 40 })
  },
  async lose(player) {
    const [{ from, to }] = (await look(player)).pairs
    await player.drag(from, to)
    await player.run(79_500)
  },
  won: { right: 8, wrong: 2, target: 8, score: 336 },
  lost: { right: 1, wrong: 0, target: 8, score: 42 },
} satisfies Play
