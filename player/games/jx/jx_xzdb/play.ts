import type { Play } from '../../../../test/play.ts'

interface Game {
  wheel: { x: number; y: number; angle: number; actors: { x: number; y: number }[] }
}

export default {
  async win(player) {
    // Beginners find only wanted fruits on the wheel.
    for (let taken = 0; taken < 5; taken++) {
      const fruit = await player.game(({ wheel }: Game) => {
        const turn = (wheel.angle * Math.PI) / 180
        const { x, y } = wheel.actors[0]
        return {
          x: wheel.x + x * Math.cos(turn) - y * Math.sin(turn),
          y: wheel.y + x * Math.sin(turn) + y * Math.cos(turn),
        }
      })
      await player.press(fruit)
      await player.run(1100)
    }
  },
  lose: player => player.run(120_000),
  won: { right: 5, wrong: 0, target: 5, score: 100 },
  lost: { right: 0, wrong: 0, target: 5, score: 0 },
} satisfies Play
