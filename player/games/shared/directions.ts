import type { LMVGame } from '../../core/game.ts'
import { LMV } from '../../core/lmv.ts'
import type { Point } from '../../stage/actor.ts'

export type Direction = 'left' | 'right' | 'up' | 'down'

const codes: Record<Direction, string> = {
  left: 'ArrowLeft',
  right: 'ArrowRight',
  up: 'ArrowUp',
  down: 'ArrowDown',
}

interface Rules {
  /** Where several keys are down, the first of these comes first; the others follow on the next steps. */
  order?: Direction[]
  /** Keys that act on every step while they are held. The others act once a press. */
  held?: Direction[]
}

/** In design pixels, across or down: anything shorter is a tap. */
const SHORTEST_SWIPE = 60

/** Answers the arrow keys, and on touch devices swipes as well, whenever a round of this visit is being played. */
export function onDirection(game: LMVGame, then: (direction: Direction) => void, rules?: Rules) {
  const { visit, input, across } = game.layer
  const keys = new ArrowKeys(input.keys, rules)
  visit.step(() => {
    const direction = LMV.game_paused ? undefined : keys.next()
    if (direction) then(direction)
  })
  if (!LMV.touchDevice) return

  let start: Point | undefined
  visit.press(null, ({ x, y }) => {
    start = { x, y }
  })
  visit.release(null, ({ x, y }) => {
    const direction = start && swipe((x - start.x) / across, y - start.y, game.hScale(SHORTEST_SWIPE))
    start = undefined
    if (direction && !LMV.game_paused) then(direction)
  })
}

export class ArrowKeys {
  private readonly order: Direction[]
  private readonly held: Direction[]
  /** Those that have acted and haven't been let go since, not even between two rounds. */
  private readonly spent = new Set<Direction>()

  constructor(
    private readonly keys: ReadonlySet<string>,
    { order = ['left', 'right', 'up', 'down'], held = [] }: Rules = {},
  ) {
    this.order = order
    this.held = held
  }

  /** The direction that acts on this step. One key acts at a time, and one is let go. */
  next() {
    const down = (direction: Direction) => this.keys.has(codes[direction])
    const acts = this.order.find(direction => down(direction) && !this.spent.has(direction))
    if (acts && !this.held.includes(acts)) this.spent.add(acts)
    const letGo = this.order.find(direction => !down(direction) && this.spent.has(direction))
    if (letGo) this.spent.delete(letGo)
    return acts
  }
}

/** Where a finger went that moved so far to the right and down. */
export function swipe(right: number, down: number, shortest: number): Direction | undefined {
  if (Math.abs(right) < shortest && Math.abs(down) < shortest) return
  const angle = (Math.atan2(-down, right) * 180) / Math.PI
  if (angle >= -45 && angle < 45) return 'right'
  if (angle >= 45 && angle < 135) return 'up'
  return angle >= -135 && angle < -45 ? 'down' : 'left'
}
