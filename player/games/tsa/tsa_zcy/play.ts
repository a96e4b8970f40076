import type { Play } from '../../../../test/play.ts'
import type { Actor, Eye, Group } from '../../../stage/actor.ts'

interface Game {
  sides: Record<Eye, Group>
  differences: { parts: Actor[] }[]
}

export default {
  async win(player) {
    const places = await player.game(({ sides, differences }: Game) =>
      differences.map(({ parts: [left] }) => ({ x: sides.left.x + left.centerX, y: sides.left.y + left.centerY })),
    )
    for (const place of places) await player.press(place)
  },
  async lose(player) {
    const { x, y } = await player.game(({ sides }: Game) => ({ x: sides.left.x, y: sides.left.y }))
    const corner = await player.state(({ game }) => (game!.height * 170) / 768)
    for (let k = 0; k < 5; k++) {
      await player.press({ x: x - corner, y: y - corner })
      await player.run(500)
    }
  },
  won: { right: 4, wrong: 0, target: 4, score: 200 },
  lost: { right: 0, wrong: 5, target: 4, score: 0 },
  eyes: game => ({ left: [game.sides.left], right: [game.sides.right], both: [game.panel] }),
} satisfies Play
