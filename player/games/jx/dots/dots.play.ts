import type { Rounds } from '../../../../test/play.ts'
import type { Player } from '../../../../test/player.ts'

interface Game {
  dots: { sprite: { x: number; y: number; visible: boolean } }[]
}

const seen = (player: Player) =>
  player.game((game: Game) =>
    game.dots.filter(({ sprite }) => sprite.visible).map(({ sprite }) => ({ x: sprite.x, y: sprite.y })),
  )

/** Waits until the dots lie still and show, then taps each. */
export const everyDot = (count: number, points: number): Rounds => ({
  async win(player) {
    await player.run(2500)
    while (!(await seen(player)).length) await player.run(100)
    for (const dot of await seen(player)) await player.press(dot)
  },
  async lose(player) {
    await player.run(2500)
    await player.press({ x: 10, y: 10 })
    await player.run(118_000)
  },
  won: { right: count, wrong: 0, remain: 0, score: count * points },
  lost: { right: 0, wrong: 1, remain: count, score: 0 },
})
