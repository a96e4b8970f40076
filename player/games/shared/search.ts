import type { LMVGame } from '../../core/game.ts'
import type { Box } from './contact.ts'

/** Milliseconds for a search among scattered discs. */
export const SEARCH_TIME = 240_000

/** By precision: how many striped discs lie scattered, and their diameter in design pixels. */
export const stripedDiscs = [
  { count: 9, diameter: 65 },
  { count: 16, diameter: 60 },
  { count: 25, diameter: 55 },
  { count: 36, diameter: 50 },
  { count: 49, diameter: 45 },
]

/** Where the middles of discs this wide may lie: in a square in the middle, which grows with the precision. */
export function searchSquare(game: LMVGame, diameter: number): Box {
  const reach = (game.hScale(400) + game.precision * game.hScale(40) - diameter) / 2
  const [x, y] = [game.width / 2, game.height / 2]
  return { left: x - reach, right: x + reach, top: y - reach, bottom: y + reach }
}
