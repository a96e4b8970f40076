import type { Play } from '../../../../test/play.ts'
import type { Player } from '../../../../test/player.ts'
import { pressArrow } from '../../shared/press-arrow.play.ts'

interface Game {
  height: number
  cat: { x: number }
  mushrooms: { sprite: { x: number; y: number } }[]
  round: { live: boolean }
}

/** How far the cat must go to the lowest mushroom, in design pixels. */
const look = (player: Player) =>
  player.game(({ height, cat, mushrooms, round }: Game) => {
    const [next] = mushrooms.map(({ sprite }) => sprite).sort((a, b) => b.y - a.y)
    return { live: round.live, way: next && ((next.x - cat.x) * 768) / height }
  })

export default {
  async win(player) {
    for (let now = await look(player); now.live; now = await look(player)) {
      const { way = 0 } = now
      if (Math.abs(way) > 20) await pressArrow(player, way < 0 ? 'left' : 'right', (Math.abs(way) / 300) * 1000)
      await player.run(500)
    }
  },
  async lose(player) {
    await player.page.keyboard.down('ArrowLeft')
    while ((await look(player)).live) await player.run(5000)
    await player.page.keyboard.up('ArrowLeft')
  },
  won: { right: 30, wrong: 0, target: 26 },
  lost: { wrong: 5, target: 26 },
  eyes: game => {
    const [left, right] = ['left', 'right'].map(eye => game.throwOne(eye))
    left.x = right.x + right.width
    for (const mushroom of [left, right]) mushroom.y += 2 * game.bird.height
    return { left: [left], right: [right], both: [game.cat] }
  },
} satisfies Play
