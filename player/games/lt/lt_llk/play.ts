import type { Play } from '../../../../test/play.ts'
import type { Player } from '../../../../test/player.ts'
import type { Actor } from '../../../stage/actor.ts'
import type { SwapMatch } from '../../shared/swap-match.ts'

interface Game {
  balls: SwapMatch<Actor>
}

/** Two neighbours whose swap makes a line, and two whose swap makes none. */
const neighbours = (player: Player) =>
  player.game(({ balls: { board } }: Game) => {
    const place = ({ x, y }: Actor) => ({ x, y })
    const moves = board.moves().flat()
    const useful = moves.flatMap(({ ball, to }) => [ball, to])
    const useless = board.balls.find(ball => !useful.includes(ball))!
    const beside = board.balls.find(ball => board.areNeighbours(useless, ball))!
    return { useful: useful.slice(0, 2).map(place), useless: [useless, beside].map(place) }
  })

export default {
  async win(player) {
    while (!(await player.state(({ game_paused }) => game_paused))) {
      for (const place of (await neighbours(player)).useful) await player.press(place)
      await player.run(1250)
    }
  },
  async lose(player) {
    await player.run(5000)
    for (const place of (await neighbours(player)).useless) await player.press(place)
    await player.run(357_000)
  },
  won: { wrong: 0, target: 1400 },
  lost: { right: 0, wrong: 1, target: 1400, score: 0 },
  eyes: game => ({
    left: [game.balls.board.balls[0].leftEye],
    right: [game.balls.board.balls[0].rightEye],
    both: [game.panel],
  }),
} satisfies Play
