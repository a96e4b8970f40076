import type { Play } from '../../../../test/play.ts'
import type { Player } from '../../../../test/player.ts'

interface Game {
  width: number
  bird?: { stone: { x: number }; sprite: { width: number; scaleX: number } }
  level: { flight: number }
  hScale(value: number): number
  round: { live: boolean }
}

/** Milliseconds until the bird's stone is over the bottle. */
const untilOver = (player: Player) =>
  player.game((game: Game) => {
    const { bird, width, level, round } = game
    if (!bird) return { live: round.live }
    const speed = (game.hScale(1024) - bird.sprite.width) / level.flight
    const way = (bird.stone.x - width / 2) * Math.sign(bird.sprite.scaleX)
    return { live: round.live, ms: (1000 * way) / speed }
  })

const drop = (player: Player) => player.press({ x: 500, y: 300 })

async function win(player: Player) {
  for (;;) {
    const { live, ms } = await untilOver(player)
    if (!live) return
    await player.run(ms ?? 500)
    if (ms) await drop(player)
  }
}

/** Drops the stones as soon as they are there. */
async function lose(player: Player) {
  for (let missed = 0; missed < 3; missed++) {
    await drop(player)
    await player.run(3000)
  }
}

export default {
  win,
  lose,
  won: { right: 6, wrong: 0, target: 6, score: 360 },
  lost: { right: 0, wrong: 3, target: 6, score: 0 },
} satisfies Play
