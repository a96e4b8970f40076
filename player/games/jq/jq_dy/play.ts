import type { Play } from '../../../../test/play.ts'
import type { Player } from '../../../../test/player.ts'
import type { Sprite } from '../../../stage/actor.ts'

interface Game {
  ball: Sprite
  player: Sprite
  reach: { left: number; right: number }
  round: { live: boolean }
}

const look = (player: Player) =>
  player.game(({ ball, player, reach, round }: Game) => ({
    live: round.live,
    ball: ball.centerX,
    isNear: ball.bottom > 0.6 * player.y,
    paddle: { x: player.x, y: player.y },
    width: player.width,
    reach: { left: reach.left, right: reach.right },
  }))

export default {
  /** Holds the paddle and leads it beneath the ball, which hits now one part of it, now another. */
  async win(player) {
    await player.hold((await look(player)).paddle)
    for (let k = 0; ; k++) {
      const { live, ball, isNear, paddle, width, reach } = await look(player)
      if (!live) break
      const x = ball + (((Math.floor(k / 9) % 5) - 2) / 6) * width
      await player.move({ x: Math.min(Math.max(x, reach.left + 1), reach.right - 1), y: paddle.y })
      await player.run(isNear ? 100 : 300)
    }
    await player.letGo()
  },
  /** Moves the paddle away from the ball with the keys. */
  async lose(player) {
    const { ball, paddle } = await look(player)
    const key = ball < paddle.x ? 'ArrowRight' : 'ArrowLeft'
    await player.page.keyboard.down(key)
    for (let live = true; live; ) {
      await player.run(500)
      live = (await look(player)).live
    }
    await player.page.keyboard.up(key)
  },
  won: { right: 25, wrong: 0, target: 25, score: 1250 },
  lost: { wrong: 1, target: 25 },
} satisfies Play
