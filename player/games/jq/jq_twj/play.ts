import type { Play } from '../../../../test/play.ts'
import type { Player } from '../../../../test/player.ts'
import type { Direction } from '../../shared/directions.ts'
import { pressArrow } from '../../shared/press-arrow.play.ts'

interface Game {
  arrows: { sprite: { y: number }; direction: Direction; speed: number }[]
  round: { live: boolean }
  height: number
}

/** The arrow that reaches its mark first, and the milliseconds until then. */
const next = (player: Player) =>
  player.game(({ arrows, round, height }: Game) => {
    const line = (575 * height) / 768
    const left = arrows.map(({ sprite, direction, speed }) => ({
      direction,
      ms: ((line - sprite.y) / speed / 60) * 1000,
    }))
    return { live: round.live, arrow: left.sort((a, b) => a.ms - b.ms)[0] }
  })

export default {
  async win(player) {
    for (;;) {
      const { live, arrow } = await next(player)
      if (!live) return
      if (!arrow || arrow.ms > 1000) await player.run(900)
      else {
        if (arrow.ms > 20) await player.run(arrow.ms)
        await pressArrow(player, arrow.direction)
      }
    }
  },
  /** One press comes too early, then five arrows are missed. */
  async lose(player) {
    await pressArrow(player, 'up')
    await player.run(18_000)
  },
  won: { right: 50, wrong: 0, target: 46, score: 850 },
  lost: { right: 0, wrong: 5, target: 46, score: 0 },
} satisfies Play
