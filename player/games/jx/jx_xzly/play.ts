import type { Play } from '../../../../test/play.ts'
import type { Player } from '../../../../test/player.ts'

interface Game {
  balls: { x: number; y: number }[]
  hidden: unknown
}

/** Points at a ball, then clicks it. */
async function click(player: Player, isHidden: boolean) {
  const balls = await player.game(({ balls, hidden }: Game) =>
    balls.map(ball => ({ x: ball.x, y: ball.y, isHidden: ball === hidden })),
  )
  const ball = balls.find(one => one.isHidden === isHidden)!
  await player.move(ball)
  await player.run(2100)
  await player.press(ball)
}

export default {
  win: player => click(player, true),
  lose: player => click(player, false),
  won: { finish: 1, unfinish: 0, u_time: 2, score: 120 },
  lost: { finish: 0, unfinish: 1, u_time: 0, score: 0 },
} satisfies Play
