import type { Point } from '../../../stage/actor.ts'
import { disc, type Figure, wayOut } from '../../shared/outlines.ts'

/** Things that a dropped stone may meet, in layer pixels. */
export interface Surroundings {
  glass: Figure
  /** The lower end of the bottle. */
  bottom: number
  /** The sides of the water's picture, and how far down the water's surface is. */
  water: { left: number; right: number; surface: number }
  /** The middles of the stones that lie in the bottle. */
  others: Point[]
}

/** A stone falls towards the water, sinks in it, or has fallen past the bottle. */
export type State = 'falling' | 'sinking' | 'missed'

/** Design pixels a second. */
const speeds: Record<State, number> = { falling: 300, sinking: 100, missed: 300 }

const stateOf = ({ x, y }: Point, half: number, { water, bottom }: Surroundings): State => {
  if (y > water.surface && x - half > water.left && x + half < water.right) return 'sinking'
  return y > bottom ? 'missed' : 'falling'
}

/** Moves a stone by a step, past glass and other stones, and returns its new state. `design` is a design pixel. */
export function fall(stone: Point, state: State, size: number, design: number, around: Surroundings): State {
  const now = state === 'falling' ? stateOf(stone, size / 2, around) : state
  stone.y += (speeds[now] * design) / 60
  if (now === 'missed') return now
  // Stones reach a little into each other and into the glass.
  const radius = Math.round(size / 2 - 2 * design)
  const { left, right } = around.water
  // A stone doesn't balance on another, but rolls off towards the middle.
  const below = around.others.find(({ x, y }) => Math.abs(x - stone.x) < design && Math.abs(y - stone.y) < 2 * radius)
  if (below) stone.x = below.x + (below.x > (left + right) / 2 ? -design : design)
  const solids = [around.glass, ...around.others.map(other => disc(other, radius))]
  // Pushed out of one thing, the stone may be in another.
  for (let times = 0; times < 4; times++) {
    for (const solid of solids) {
      const { x, y } = wayOut(stone, radius, solid)
      stone.x += x
      stone.y += y
    }
  }
  return now
}
