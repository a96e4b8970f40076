import type { Play } from '../../../../test/play.ts'
import type { Player } from '../../../../test/player.ts'
import type { Sprite } from '../../../stage/actor.ts'

interface Game {
  ball: Sprite
  paddle: Sprite
  width: number
  speed?: object
  round: { live: boolean }
}

/** Keeps the paddle beneath the ball, which hits now one part of it, now another; or far away from the ball. */
async function hold(player: Player, beneath: boolean) {
  for (let k = 0; ; k++) {
    const now = await player.game(({ ball, paddle, width, speed, round }: Game) => ({
      ball: ball.centerX,
      paddle: paddle.width,
      y: paddle.top,
      middle: width / 2,
      flies: !!speed,
      isNear: ball.bottom > 0.6 * paddle.top,
      live: round.live,
    }))
    if (!now.live) return
    const part = ((Math.floor(k / 7) % 5) - 2) / 6
    const away = now.ball < now.middle ? now.middle + 300 : now.middle - 300
    const place = { x: beneath ? now.ball + part * now.paddle : away, y: now.y }
    if (now.flies) await player.move(place)
    else await player.press(place)
    await player.run(now.isNear ? 50 : 200)
  }
}

export default {
  win: player => hold(player, true),
  lose: player => hold(player, false),
  won: { wrong: 0 },
  lost: { wrong: 3 },
} satisfies Play
