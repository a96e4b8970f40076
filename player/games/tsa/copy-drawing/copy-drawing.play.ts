import type { Rounds } from '../../../../test/play.ts'
import type { Player } from '../../../../test/player.ts'
import type { Point } from '../../../stage/actor.ts'

interface Game {
  rest: [Point, Point][]
  layer: { scene: { actors: (Point & { point?: Point })[] } }
}

/** Where the dots are that the next line joins. */
const next = (player: Player) =>
  player.game(({ rest, layer }: Game) =>
    rest[0]?.map(end => {
      const { x, y } = layer.scene.actors.find(({ point }) => point?.x === end.x && point.y === end.y)!
      return { x, y }
    }),
  )

export const drawing: Rounds = {
  async win(player) {
    for (let line = await next(player); line; line = await next(player)) await player.drag(line[0], line[1])
  },
  async lose(player) {
    const [from] = (await next(player))!
    await player.drag(from, { x: 10, y: 10 })
    await player.run(239_900)
  },
  won: { wrong: 0 },
  lost: { right: 0, wrong: 1, score: 0 },
}
