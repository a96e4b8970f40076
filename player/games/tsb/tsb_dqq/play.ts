import type { Play } from '../../../../test/play.ts'
import type { Player } from '../../../../test/player.ts'
import { pressArrow } from '../../shared/press-arrow.play.ts'

interface Game {
  height: number
  lift: { x: number; y: number }
  balloons: { actors: { x: number; y: number; centerX: number; centerY: number }[] }
  darts: { actors: unknown[] }
  round: { live: boolean }
}

/** How far down, in design pixels, the lift must go to hit the first balloon to which no dart is flying yet. */
const look = (player: Player) =>
  player.game(({ height, lift, balloons, darts, round }: Game) => {
    const unit = height / 768
    const next = balloons.actors[darts.actors.length]
    if (!next) return { live: round.live }
    // Darts fly 148 design pixels a second, balloons rise 45.
    const flight = (lift.x - next.centerX) / unit / 148
    const meeting = next.centerY / unit - 45 * flight
    return { live: round.live, way: meeting - (lift.y / unit + 94.5) }
  })

export default {
  async win(player) {
    for (let now = await look(player); now.live; now = await look(player)) {
      const { way } = now
      if (way === undefined) {
        await player.run(300)
        continue
      }
      await pressArrow(player, way < 0 ? 'up' : 'down', (Math.abs(way) / 600) * 1000)
      await player.page.keyboard.down('Space')
      await player.run(50)
      await player.page.keyboard.up('Space')
      await player.run(50)
    }
  },
  lose: player => player.run(20_000),
  won: { right: 30, target: 26, score: 480 },
  lost: { right: 0, wrong: 0, target: 26, score: 0 },
  eyes: game => {
    const balloons = [0, 1].map(kind => game.addBalloon(kind))
    const [left, right] = ['left', 'right'].map(eye => balloons.find(balloon => balloon.eye === eye))
    left.x = right.x + 2 * right.width
    return { left: [left], right: [right], both: [game.shooter] }
  },
} satisfies Play
