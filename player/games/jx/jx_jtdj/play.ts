import type { Play } from '../../../../test/play.ts'

interface Placed {
  x: number
  y: number
  scaleX: number
  scaleY: number
  centerX: number
  centerY: number
}
interface Game {
  pirates: { actors: (Placed & { actors: [hull: Placed, bomb: Placed] })[] }
}

export default {
  async win(player) {
    for (let sunk = 0; sunk < 5; sunk++) {
      await player.run(2000)
      const bomb = await player.game(({ pirates }: Game) => {
        const { x, y, scaleX, scaleY, actors } = pirates.actors[0]
        return { x: x + scaleX * actors[1].centerX, y: y + scaleY * actors[1].centerY }
      })
      await player.press(bomb)
    }
  },
  // Three pirates get away.
  lose: player => player.run(27_100),
  won: { right: 5, wrong: 0, target: 5, score: 100 },
  lost: { right: 0, wrong: 3, target: 5, score: 0 },
} satisfies Play
