import type { Play } from '../../../../test/play.ts'
import type { Player } from '../../../../test/player.ts'
import type { Actor } from '../../../stage/actor.ts'
import type { SwapMatch } from '../../shared/swap-match.ts'

interface Game {
  animals: SwapMatch<Actor>
}

/** Two neighbours whose swap makes a line, and two whose swap makes none. */
const neighbours = (player: Player) =>
  player.game(({ animals: { board } }: Game) => {
    const place = ({ x, y, parent }: Actor) => ({ x: parent!.x + x, y: parent!.y + y })
    const useful = board.moves().flatMap(pair => pair.flatMap(({ ball, to }) => [ball, to]))
    const useless = board.balls.find(animal => !useful.includes(animal))!
    const beside = board.balls.find(animal => board.areNeighbours(useless, animal))!
    return { useful: useful.slice(0, 2).map(place), useless: [useless, beside].map(place) }
  })

export default {
  async win(player) {
    while (!(await player.state(({ game_paused }) => game_paused))) {
      for (const place of (await neighbours(player)).useful) await player.press(place)
      await player.run(300)
    }
  },
  async lose(player) {
    await player.run(5000)
    for (const place of (await neighbours(player)).useless) await player.press(place)
  },
  won: { wrong: 0, target: 1000 },
  lost: { wrong: 1, target: 1000 },
} satisfies Play
