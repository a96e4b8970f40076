import type { Play } from '../../../../test/play.ts'
import type { Player } from '../../../../test/player.ts'
import { pressArrow } from '../../shared/press-arrow.play.ts'

interface Game {
  height: number
  crab: { x: number }
  stars: { x: number; y: number }[]
  round: { live: boolean }
}

/** How far the crab must go to the lowest star, or between several that fall side by side, in design pixels. */
const look = (player: Player) =>
  player.game(({ height, crab, stars, round }: Game) => {
    const bottom = Math.max(...stars.map(({ y }) => y))
    const lowest = stars.filter(({ y }) => y === bottom)
    const way = lowest.reduce((sum, { x }) => sum + (x - crab.x) / lowest.length, 0)
    return { live: round.live, way: (way * 768) / height }
  })

export default {
  async win(player) {
    for (let now = await look(player); now.live; now = await look(player)) {
      const { way } = now
      if (Math.abs(way) > 10) await pressArrow(player, way < 0 ? 'left' : 'right', (Math.abs(way) / 500) * 1000)
      await player.run(1000)
    }
  },
  async lose(player) {
    await pressArrow(player, 'left', 25_000)
  },
  won: { right: 20, wrong: 0, target: 16, score: 100 },
  lost: { wrong: 5, target: 16 },
  eyes: game => {
    const [left, right] = ['left', 'right'].map(eye => game.addStar(eye))
    left.x = right.x + 1.1 * right.width
    return { left: [left], right: [right], both: [game.crab] }
  },
} satisfies Play
