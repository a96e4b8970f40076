import type { Play } from '../../../../test/play.ts'
import type { Player } from '../../../../test/player.ts'

interface Game {
  ball: { centerX: number }
  paddle: { top: number; width: number }
  inside: { left: number; right: number }
  layer: { halves: boolean }
  speed?: unknown
  round: { live: boolean }
}

/** Keeps the paddle beneath the ball, or far away from it, until the round is over. */
async function hold(player: Player, paddle: 'beneath' | 'away') {
  for (;;) {
    const { y, flies, live, ...places } = await player.game(({ ball, paddle, inside, layer, speed, round }: Game) => {
      const last = inside.right - paddle.width
      const left = Math.min(Math.max(ball.centerX - paddle.width / 2, inside.left), last)
      return {
        // If each eye has a half of the screen, the pointer holds the paddle by its left end.
        beneath: layer.halves ? left : ball.centerX,
        away: ball.centerX < (inside.left + inside.right) / 2 ? last : inside.left,
        y: paddle.top,
        flies: !!speed,
        live: round.live,
      }
    })
    if (!live) return
    const place = { x: places[paddle], y }
    if (flies) await player.move(place)
    else await player.press(place)
    await player.run(100)
  }
}

export default {
  win: player => hold(player, 'beneath'),
  lose: player => hold(player, 'away'),
  won: { wrong: 0 },
  lost: { wrong: 3 },
  eyes: game => ({
    left: [game.paddle, game.bricks.find((brick: { eye: string }) => brick.eye === 'left')],
    right: [game.ball, game.bricks.find((brick: { eye: string }) => brick.eye === 'right')],
    both: [game.box],
  }),
} satisfies Play
