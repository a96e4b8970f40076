import type { Play } from '../../../../test/play.ts'
import type { Player } from '../../../../test/player.ts'
import { best, tryShots, worst } from '../../shared/bubble-shooter.play.ts'

/** Holds an arrow key until the launcher has turned to `angle`. */
async function aim(player: Player, angle: number) {
  const turned = await player.game(({ launcher }: { launcher: { angle: number } }) => launcher.angle)
  if (turned === angle) return
  const key = angle < turned ? 'ArrowLeft' : 'ArrowRight'
  await player.page.keyboard.down(key)
  await player.run((Math.abs(angle - turned) * 1000) / 60)
  await player.page.keyboard.up(key)
  await aim(player, angle)
}

async function play(player: Player, choose: typeof best) {
  while (!(await player.state(({ game_paused }) => game_paused))) {
    await aim(player, choose(await tryShots(player)).angle)
    await player.page.keyboard.down('ArrowUp')
    await player.run(50)
    await player.page.keyboard.up('ArrowUp')
    await player.run(2000)
  }
}

export default {
  win: player => play(player, best),
  lose: player => play(player, worst),
  won: { remain: 0 },
  lost: { right: 0, score: 0 },
  eyes: game => {
    const { ball } = game.shooter
    return { left: [ball.leftEye], right: [ball.rightEye], both: [game.score] }
  },
} satisfies Play
