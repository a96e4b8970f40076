import type { Play } from '../../../../test/play.ts'
import type { Player } from '../../../../test/player.ts'
import type { Point, Sprite } from '../../../stage/actor.ts'
import type { Input } from '../../../stage/input.ts'

interface Game {
  cats: { white: Sprite; black: Sprite }[]
  layer: { input: Input }
}

/** A cat whose middle no other cat covers, and its way to its silhouette. */
const next = (player: Player) =>
  player.game(({ cats, layer }: Game) => {
    const { white, black } = cats.find(({ white }) => layer.input.actorAt(white) === white)!
    return { from: { x: white.x, y: white.y }, way: { x: black.x - white.x, y: black.y - white.y } }
  })

async function lay(player: Player, beside = 0) {
  const { from, way } = await next(player)
  const to: Point = { x: from.x + way.x + beside, y: from.y + way.y }
  await player.drag(from, to)
}

export default {
  /** A cat dropped ten pixels beside its silhouette is a miss, and stays there. */
  async win(player) {
    await lay(player, 10)
    for (let k = 0; k < 5; k++) await lay(player)
  },
  async lose(player) {
    await lay(player)
    await player.run(59_500)
  },
  won: { right: 5, wrong: 1, target: 5, score: 425 },
  lost: { right: 1, wrong: 0, target: 5, score: 85 },
} satisfies Play
