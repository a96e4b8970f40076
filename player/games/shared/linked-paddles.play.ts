import type { Player } from '../../../test/player.ts'

interface Game {
  /** The ball is the last actor. */
  layer: { scene: { actors: { centerY: number }[] } }
  round: { live: boolean }
}

const ball = (player: Player) =>
  player.game(({ layer, round }: Game) => ({ live: round.live, y: layer.scene.actors.at(-1)!.centerY }))

export async function followBall(player: Player) {
  await player.press({ x: 500, y: 300 })
  for (let { live, y } = await ball(player); live; { live, y } = await ball(player)) {
    await player.move({ x: 500, y })
    await player.run(300)
  }
}

/** Leaves the paddles at the top, where they miss the ball. */
export async function letPass(player: Player) {
  await player.press({ x: 500, y: 0 })
  await player.untilGraded()
}
