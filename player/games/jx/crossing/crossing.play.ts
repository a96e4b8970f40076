import type { Rounds } from '../../../../test/play.ts'

interface Game {
  things: { actors: { centerX: number; centerY: number }[] }
}

/** Presses whatever crosses the box. */
export const pressAll = (points: number): Rounds => ({
  async win(player) {
    while (await player.state(({ game_paused }) => !game_paused)) {
      const places = await player.game(({ things }: Game) =>
        things.actors.map(({ centerX, centerY }) => ({ x: centerX, y: centerY })),
      )
      for (const place of places) await player.press(place)
      await player.run(500)
    }
  },
  // Presses nothing, so that a thing gets through the box: the first needs about 10 seconds, or more.
  lose: player => player.run(10_000),
  won: { right: 10, remain: 0, score: 10 * points },
  lost: { right: 0, remain: 10, score: 0 },
})
