import type { Play } from '../../../../test/play.ts'
import type { Player } from '../../../../test/player.ts'
import type { Actor, Point } from '../../../stage/actor.ts'

interface Pen {
  place: Actor
}

interface Game {
  pens: Pen[]
  penAt(point: Point): Pen
}

/** A point at which each pen is seen and can be pressed, from the lowest to the one on top. */
const pens = (player: Player) =>
  player.game((game: Game) =>
    game.pens.map(({ place }) => {
      const turn = (place.angle * Math.PI) / 180
      const along = Array.from({ length: 41 }, (_, k) => ((k - 20) * place.width) / 44)
      const points = along.map(far => ({ x: place.x + far * Math.cos(turn), y: place.y + far * Math.sin(turn) }))
      return points.find(point => game.penAt(point)?.place === place)!
    }),
  )

export default {
  /** First presses a lower pen, then slides off the one on top: neither takes a pen. */
  async win(player) {
    const heap = await pens(player)
    await player.press(heap[0])
    await player.run(400)
    await player.drag(heap[7], { x: 5, y: 5 })
    for (const pen of heap.reverse()) {
      await player.run(400)
      await player.press(pen)
    }
  },
  async lose(player) {
    await player.press((await pens(player))[7])
    await player.run(28_100)
  },
  won: { right: 8, wrong: 1, target: 8, score: 104 },
  lost: { right: 1, wrong: 0, target: 8, score: 13 },
} satisfies Play
