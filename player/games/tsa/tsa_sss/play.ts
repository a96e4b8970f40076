import type { Play } from '../../../../test/play.ts'
import type { Player } from '../../../../test/player.ts'
import { pressArrow } from '../../shared/press-arrow.play.ts'

interface Game {
  height: number
  shooter: { x: number }
  viruses: { actors: { centerX: number }[] }
  bullets: { actors: unknown[] }
  round: { live: boolean }
}

/** How far the shooter must go, in design pixels, to the first virus to which no bullet is flying yet. */
const look = (player: Player) =>
  player.game(({ height, shooter, viruses, bullets, round }: Game) => {
    const next = viruses.actors[bullets.actors.length]
    return { live: round.live, way: next && ((next.centerX - shooter.x) * 768) / height }
  })

export default {
  async win(player) {
    for (let now = await look(player); now.live; now = await look(player)) {
      if (now.way === undefined) {
        await player.run(200)
        continue
      }
      const key = now.way < 0 ? 'ArrowLeft' : 'ArrowRight'
      await player.page.keyboard.down(key)
      await player.run((Math.abs(now.way) / 500) * 1000)
      await player.page.keyboard.up(key)
      await pressArrow(player, 'up')
      await player.run(1000)
    }
  },
  lose: player => player.run(20_000),
  won: { right: 15, wrong: 0, target: 11, score: 450 },
  lost: { right: 0, wrong: 5, target: 11, score: 0 },
  eyes: game => {
    const [left, right] = ['left', 'right'].map(eye => game.addVirus(eye))
    left.x = right.right
    return { left: [left], right: [right], both: [game.shooter] }
  },
} satisfies Play
