import type { Play } from '../../../../test/play.ts'
import type { Player } from '../../../../test/player.ts'
import type { Point } from '../../../stage/actor.ts'

interface Game {
  grooves: { kind: number; hollow: Point }[]
  layer: { scene: { actors: (Point & { frame?: unknown })[] }; files: { frame(key: string): unknown } }
}

/** The ways from the shapes in the box to their grooves. */
const ways = (player: Player) =>
  player.game(({ grooves, layer }: Game) =>
    grooves.map(({ kind, hollow }) => {
      const look = layer.files.frame(`jx_zjdd_shape_${kind}`)
      const home = layer.scene.actors.find(({ frame }) => frame === look)!
      return { from: { x: home.x, y: home.y }, to: { x: hollow.x, y: hollow.y } }
    }),
  )

export default {
  async win(player) {
    for (const { from, to } of await ways(player)) await player.drag(from, { x: to.x + 9, y: to.y - 9 })
    await player.run(1600)
  },
  async lose(player) {
    const [{ from, to }, other] = await ways(player)
    await player.drag(from, to)
    // Three wrong drops: into a groove that is filled, into one of another kind, and too far from the right one.
    await player.drag(from, to)
    await player.drag(from, other.to)
    await player.drag(other.from, { x: other.to.x + 13, y: other.to.y })
    await player.run(60_000)
  },
  won: { right: 3, wrong: 0, target: 3, score: 90 },
  lost: { right: 1, wrong: 3, target: 3, score: 30 },
} satisfies Play
