import type { Play } from '../../../../test/play.ts'
import type { Player } from '../../../../test/player.ts'
import type { Point } from '../../../stage/actor.ts'

interface Game {
  dots: (Point & { point: Point })[]
  next?: [Point, Point]
}

/** Where the two flashing dots are. */
const flashing = (player: Player) =>
  player.game(({ dots, next }: Game) =>
    next?.map(end => {
      const { x, y } = dots.find(({ point }) => point.x === end.x && point.y === end.y)!
      return { x, y }
    }),
  )

export default {
  async win(player) {
    for (let pair = await flashing(player); pair; pair = await flashing(player)) await player.drag(pair[1], pair[0])
  },
  async lose(player) {
    const [from] = (await flashing(player))!
    await player.drag(from, { x: 10, y: 10 })
    await player.run(239_900)
  },
  won: { wrong: 0, remain: 0 },
  lost: { right: 0, wrong: 1, score: 0 },
} satisfies Play
