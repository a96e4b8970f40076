import type { Play } from '../../../../test/play.ts'
import type { Player } from '../../../../test/player.ts'
import type { MatchThree } from '../../shared/match-three.ts'

interface Game {
  busy: boolean
  board: MatchThree<{ sprite: { x: number; y: number; parent: { x: number; y: number } } }>
}

/** Two neighbours whose swap makes a line, or makes none; nothing while the board moves. */
const neighbours = (player: Player, line: boolean) =>
  player.game(
    line
      ? ({ busy, board }: Game) => {
          if (busy) return []
          const [[{ ball, to }]] = board.moves()
          return [ball, to].map(({ sprite: { x, y, parent } }) => ({ x: parent.x + x, y: parent.y + y }))
        }
      : ({ board }: Game) => {
          const moves = board.moves().flat()
          const useful = moves.flatMap(({ ball, to }) => [ball, to])
          const ball = board.balls.find(one => !useful.includes(one))!
          const to = board.balls.find(one => board.areNeighbours(ball, one))!
          return [ball, to].map(({ sprite: { x, y, parent } }) => ({ x: parent.x + x, y: parent.y + y }))
        },
  )

export default {
  async win(player) {
    while (!(await player.state(({ game_paused }) => game_paused))) {
      for (const place of await neighbours(player, true)) await player.press(place)
      await player.run(300)
    }
  },
  async lose(player) {
    await player.run(5000)
    for (const place of await neighbours(player, false)) await player.press(place)
  },
  won: { wrong: 0, target: 1000 },
  lost: { wrong: 1, target: 1000 },
} satisfies Play
