import type { Play } from '../../../../test/play.ts'
import type { Player } from '../../../../test/player.ts'

interface Game {
  state: string
  growth: number
  board: { end: number }
  far: { centerX: number }
  round: { live: boolean }
}

/** Holds the space bar at each gap for `holdFor` milliseconds, until the round is over. */
async function cross(player: Player, holdFor: (toMiddle: number) => number) {
  for (;;) {
    const { live, waits, toMiddle } = await player.game(({ round, state, far, board, growth }: Game) => {
      const steps = (far.centerX - board.end) / growth
      return { live: round.live, waits: state === 'waits', toMiddle: (steps * 1000) / 60 }
    })
    if (!live) return
    if (!waits) {
      await player.run(500)
      continue
    }
    await player.page.keyboard.down('Space')
    await player.run(holdFor(toMiddle))
    await player.page.keyboard.up('Space')
    await player.run(500)
  }
}

export default {
  win: player => cross(player, toMiddle => toMiddle),
  lose: player => cross(player, () => 100),
  won: { right: 5, wrong: 0, score: 500 },
  lost: { right: 0, wrong: 3, score: 0 },
} satisfies Play
