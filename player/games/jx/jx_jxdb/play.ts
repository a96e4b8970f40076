import type { Play } from '../../../../test/play.ts'
import type { Player } from '../../../../test/player.ts'

interface Game {
  gate: { x: number }
  sky: { actors: { x: number }[] }
  height: number
}

/** Drags the gate to `beside` pixels right of the rockets that are about to rise, and waits until they're gone. */
async function hold(player: Player, beside: number) {
  const { gate, rockets, low } = await player.game(({ gate, sky, height }: Game) => ({
    gate: gate.x,
    rockets: sky.actors[0].x,
    low: 0.9 * height,
  }))
  // The gate follows a press anywhere.
  await player.drag({ x: 300, y: low }, { x: 300 + rockets - gate + beside, y: low })
  await player.run(7500)
}

export default {
  win: player => hold(player, 7),
  lose: player => hold(player, -9),
  won: { right: 1, wrong: 0, target: 1, score: 25 },
  lost: { right: 0, wrong: 1, target: 1, score: 0 },
} satisfies Play
