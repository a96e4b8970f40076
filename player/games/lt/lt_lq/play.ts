import type { Play } from '../../../../test/play.ts'
import type { Player } from '../../../../test/player.ts'
import type { Point } from '../../../stage/actor.ts'
import { findWay, fives } from './board.ts'

type Levels = (number | undefined)[]

interface Game {
  balls: ({ level: number } | undefined)[]
  placeOf(place: number): Point
}

/** How near the board is to having lines. */
function promise(levels: Levels) {
  const found = fives.map(five => five.map(place => levels[place]).filter(level => level !== undefined))
  return found.reduce((sum, balls) => sum + (new Set(balls).size === 1 ? 5 ** balls.length : 0), 0)
}

/** The short move after which the board promises most, or least. */
function findMove(levels: Levels, most: boolean) {
  const places = [...levels.keys()]
  const isFree = (place: number) => levels[place] === undefined
  const moves = places.flatMap(from => {
    if (isFree(from)) return []
    return places.filter(isFree).flatMap(to => {
      const steps = findWay(from, to, isFree)?.length
      if (!steps || steps > 3) return []
      const after = [...levels]
      after[to] = after[from]
      after[from] = undefined
      return { from, to, steps, promise: promise(after) }
    })
  })
  moves.sort((a, b) => (most ? b.promise - a.promise : a.promise - b.promise))
  return moves[0]
}

async function play(player: Player, most: boolean) {
  while (!(await player.state(({ game_paused }) => game_paused))) {
    const { levels, places } = await player.game((game: Game) => ({
      levels: game.balls.map(ball => ball?.level ?? -1),
      places: game.balls.map((_, place) => game.placeOf(place)),
    }))
    const { from, to, steps } = findMove(
      levels.map(level => (level < 0 ? undefined : level)),
      most,
    )
    await player.press(places[from])
    await player.press(places[to])
    // A line vanishes in the time of a step.
    await player.run(300 * (steps + (most ? 1 : 0)) + 50)
  }
}

export default {
  win: player => play(player, true),
  lose: player => play(player, false),
  won: { target: 2500 },
  lost: { right: 0, target: 2500, score: 0 },
  eyes: game => {
    const [ball] = game.balls.filter(Boolean)
    return { left: [ball.leftEye], right: [ball.rightEye], both: [game.score] }
  },
} satisfies Play
