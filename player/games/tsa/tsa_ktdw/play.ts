import type { Play } from '../../../../test/play.ts'

interface Game {
  hStep(value: number): number
  animal: { x: number; y: number }
  box: { x: number; y: number }
}

export default {
  async win(player) {
    for (let animal = 0; animal < 3; animal++) {
      const steps = await player.game((game: Game) => ({
        right: (game.animal.x - game.box.x) / game.hStep(2),
        down: (game.animal.y - game.box.y) / game.hStep(2),
      }))
      for (const [key, count] of [
        [steps.right < 0 ? 'ArrowLeft' : 'ArrowRight', steps.right],
        [steps.down < 0 ? 'ArrowUp' : 'ArrowDown', steps.down],
      ] as const) {
        await player.page.keyboard.down(key)
        await player.run((Math.abs(count) / 60) * 1000)
        await player.page.keyboard.up(key)
      }
      await player.run(6100)
    }
  },
  lose: player => player.run(77_000),
  won: { right: 3, target: 3, score: 450 },
  lost: { right: 0, target: 3, score: 0 },
  eyes: game => ({ left: [game.box], right: [game.animal], both: [] }),
} satisfies Play
