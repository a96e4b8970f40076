import type { Player } from '../../../test/player.ts'
import type { Actor } from '../../stage/actor.ts'
import type { SwapMatch } from './swap-match.ts'

/** For tests: two neighbours whose swap makes a line, and two whose swap makes none. */
export const neighbours = (player: Player) =>
  player.game((game: object) => {
    const { board }: SwapMatch<Actor> = Object.values(game).find(field => field?.board)
    const place = ({ x, y, parent }: Actor) => ({ x: parent!.x + x, y: parent!.y + y })
    const useful = board.moves().flatMap(pair => pair.flatMap(({ ball, to }) => [ball, to]))
    const useless = board.balls.find(ball => !useful.includes(ball))!
    const beside = board.balls.find(ball => board.areNeighbours(useless, ball))!
    return { useful: useful.slice(0, 2).map(place), useless: [useless, beside].map(place) }
  })
