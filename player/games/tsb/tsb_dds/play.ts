import type { Play } from '../../../../test/play.ts'
import type { Player } from '../../../../test/player.ts'

interface Game {
  moles: { sprite: { centerX: number; centerY: number }; is: string }[]
  round: { live: boolean }
}

/** Where moles peep out. */
const look = (player: Player) =>
  player.game(({ moles, round }: Game) => ({
    live: round.live,
    up: moles.filter(({ is }) => is === 'up').map(({ sprite: { centerX: x, centerY: y } }) => ({ x, y })),
  }))

export default {
  async win(player) {
    for (let now = await look(player); now.live; now = await look(player)) {
      for (const mole of now.up) await player.press(mole)
      await player.run(1300)
    }
  },
  async lose(player) {
    // A strike on bare ground costs nothing.
    await player.press({ x: 10, y: 300 })
    await player.run(14_700)
  },
  won: { right: 30, wrong: 0, target: 21, score: 180 },
  lost: { right: 0, wrong: 10, target: 21, score: 0 },
  eyes: game => {
    const [left, right] = ['left', 'right'].map(eye => game.raise(eye))
    // Shows both moles fully risen, and away from the mallet.
    for (const [k, mole] of [left, right].entries()) {
      mole.frame = game.framesFor('mole', k ? 'right' : 'left')[20]
      mole.y = game.holes[0].y
      mole.x = game.holes[k].x
    }
    return { left: [left], right: [right], both: [game.mallet] }
  },
} satisfies Play
