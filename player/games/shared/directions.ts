import type { LMVGame } from '../../core/game.ts'
import { LMV } from '../../core/lmv.ts'
import type { Point } from '../../stage/actor.ts'

export type Direction = 'left' | 'right' | 'up' | 'down'

const arrows: Record<Direction, string> = {
  left: 'ArrowLeft',
  right: 'ArrowRight',
  up: 'ArrowUp',
  down: 'ArrowDown',
}

interface Rules<Name> {
  /** Only one key acts on a step: of those that may, the first in this order. */
  order?: Name[]
  /** Keys that act on every step while they are held. The others act once a press. */
  held?: Name[]
  letGo?: (key: Name) => void
  /** The keys answer what a round shows: a key that went down before the round began must first be let go. */
  answers?: boolean
  /** While the game is busy no key acts. A key that went down meanwhile acts afterwards, if it's still held. */
  busy?: () => boolean
}

/** In design pixels, across or down: anything shorter is a tap. */
const SHORTEST_SWIPE = 60
/** Milliseconds within which two taps are a double tap. */
const DOUBLE_TAP = 300

/** Answers the arrow keys, and a finger's swipes as well, whenever a round of this visit is being played. */
export function onDirection(game: LMVGame, then: (direction: Direction) => void, rules?: Rules<Direction>) {
  onArrowKey(game, then, rules)
  onSwipe(game, then)
}

export const onArrowKey = (game: LMVGame, then: (direction: Direction) => void, rules?: Rules<Direction>) =>
  onKey(game, arrows, then, rules)

/** Answers keys by names of the game's own: `{ jump: 'Space', a: 'KeyA' }`. */
export function onKey<Name extends string>(
  { layer }: LMVGame,
  codes: Record<Name, string>,
  then: (key: Name) => void,
  rules: Rules<Name> = {},
) {
  const keys = new Keys(layer.input.keys, codes, rules)
  layer.visit.step(() => {
    if (LMV.game_paused) {
      if (rules.answers) keys.spend()
      return
    }
    const { acts, letGo } = keys.next(rules.busy?.())
    if (acts) then(acts)
    if (letGo) rules.letGo?.(letGo)
  })
}

/** A swipe upwards may lean by half of `up` degrees. If it leans further, up to 45°, it doesn't count. */
export const onSwipe = (game: LMVGame, then: (direction: Direction) => void, { up = 90 } = {}) =>
  onFinger(game, direction => direction && then(direction), up)

export function onDoubleTap(game: LMVGame, then: () => void) {
  const { visit } = game.layer
  let last = Number.NEGATIVE_INFINITY
  onFinger(game, direction => {
    // Two quick swipes aren't a double tap.
    const isSecond = !direction && visit.now - last < DOUBLE_TAP
    last = direction || isSecond ? Number.NEGATIVE_INFINITY : visit.now
    if (isSecond) then()
  })
}

/** Tells which way a finger swiped until it was lifted, or nothing if that was no swipe. */
function onFinger(game: LMVGame, then: (direction?: Direction) => void, up?: number) {
  const { visit, across } = game.layer
  let start: Point = { x: 0, y: 0 }
  visit.press(null, ({ x, y }) => (start = { x, y }), { by: 'finger', each: true })
  const lift = ({ x, y }: Point) => {
    const direction = swipe((x - start.x) / across, y - start.y, game.hScale(SHORTEST_SWIPE), up)
    if (!LMV.game_paused) then(direction)
  }
  visit.release(null, lift, { by: 'finger', each: true })
}

/** Calls `then` on each step on which a finger slides sideways, and with "up" if it's lifted above where it began. */
export function onSlide({ layer }: LMVGame, then: (direction: Direction) => void) {
  const { visit, input, across } = layer
  const way = (from: Point, to: Point) => swipe((to.x - from.x) / across, to.y - from.y, 1)
  let start: Point | undefined
  let last: Point
  visit.press(null, ({ x, y }) => (start = last = { x, y }), { by: 'finger', each: true })
  visit.step(() => {
    const { x, y } = input.pointer
    const slides = start && !LMV.game_paused && way(last, { x, y })
    if (!slides) return
    last = { x, y }
    if (slides === 'left' || slides === 'right') then(slides)
  })
  const lift = (end: Point) => {
    if (start && way(start, end) === 'up') then('up')
  }
  visit.release(null, lift, { each: true })
  visit.release(null, () => (start = undefined), { always: true })
}

export class Keys<Name extends string> {
  private readonly names: Name[]
  private readonly held: Name[]
  /** Keys that have acted, and act again only when they're pressed anew, unless they're in `held`. */
  private readonly spent = new Set<Name>()

  constructor(
    private readonly down: ReadonlySet<string>,
    private readonly codes: Record<Name, string>,
    { order = Object.keys(codes) as Name[], held = [] }: Rules<Name> = {},
  ) {
    this.names = order
    this.held = held
  }

  /** Names a key that acts on this step and a key that was let go, if there are any. While `busy` no key acts. */
  next(busy = false) {
    const mayAct = (name: Name) => this.isDown(name) && (this.held.includes(name) || !this.spent.has(name))
    const acts = busy ? undefined : this.names.find(mayAct)
    if (acts) this.spent.add(acts)
    const letGo = this.names.find(name => !this.isDown(name) && this.spent.has(name))
    if (letGo) this.spent.delete(letGo)
    return { acts, letGo }
  }

  /** Keys that are down now must be let go before they act. */
  spend() {
    for (const name of this.names) if (this.isDown(name)) this.spent.add(name)
  }

  private isDown(name: Name) {
    return this.down.has(this.codes[name])
  }
}

/** The direction of a finger that moved `right` and `down` pixels, if that was a swipe. */
export function swipe(right: number, down: number, shortest: number, up = 90): Direction | undefined {
  if (Math.abs(right) < shortest && Math.abs(down) < shortest) return
  const angle = (Math.atan2(-down, right) * 180) / Math.PI
  if (angle >= -45 && angle < 45) return 'right'
  if (angle >= 45 && angle < 135) return angle >= 90 - up / 2 && angle < 90 + up / 2 ? 'up' : undefined
  return angle >= -135 && angle < -45 ? 'down' : 'left'
}
