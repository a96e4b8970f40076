import type { Play } from '../../../../test/play.ts'

interface Game {
  ball: { centerX: number }
  paddle: { top: number; width: number }
  inside: { left: number; right: number }
  layer: { halves: boolean }
  speed?: unknown
  round: { live: boolean }
}

export default {
  /** Keeps the paddle beneath the ball. With halves the pointer holds it by its left end. */
  async win(player) {
    for (let live = true; live; ) {
      const { x, y, flies, going } = await player.game((game: Game) => ({
        x: game.layer.halves
          ? Math.min(
              Math.max(game.ball.centerX - game.paddle.width / 2, game.inside.left),
              game.inside.right - game.paddle.width,
            )
          : game.ball.centerX,
        y: game.paddle.top,
        flies: !!game.speed,
        going: game.round.live,
      }))
      live = going
      if (flies) await player.move({ x, y })
      else await player.press({ x, y })
      await player.run(100)
    }
  },
  async lose(player) {
    for (let ball = 0; ball < 3; ball++) {
      const { x, y } = await player.game((game: Game) => ({ x: game.ball.centerX, y: game.paddle.top }))
      await player.press({ x, y })
      // Away from where the ball comes down.
      for (let i = 0; i < 60; i++) {
        const { ballX, flies } = await player.game((game: Game) => ({
          ballX: game.ball.centerX,
          flies: !!game.speed && game.round.live,
        }))
        if (!flies) break
        const middle = await player.state(({ game }) => game!.width / 2)
        await player.move({ x: ballX < middle ? middle * 1.4 : middle * 0.6, y })
        await player.run(200)
      }
    }
  },
  won: { wrong: 0 },
  lost: { wrong: 3 },
  eyes: game => ({
    left: [game.paddle, game.bricks.find((brick: { eye: string }) => brick.eye === 'left')],
    right: [game.ball, game.bricks.find((brick: { eye: string }) => brick.eye === 'right')],
    both: [game.box],
  }),
} satisfies Play
