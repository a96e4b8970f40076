import type { Actor, Point } from '../../stage/actor.ts'
import type { DragRules, Press } from '../../stage/input.ts'
import type { Scope } from '../../stage/scope.ts'

interface Rules<Place extends Point> extends Omit<DragRules, 'drop' | 'interrupted'> {
  /** Where the actor may land, asked at each drop. */
  places(): readonly Place[]
  /** How near to a place the actor must be dropped, across and down, in layer pixels. */
  near: number
  /** How near to a place the actor must be dropped across, if that differs from `near`. */
  nearAcross?: number
  /** How far above a finger the actor is carried: beneath it neither the actor nor its place would be seen. */
  lift?: number
  /** The actor lies where it was dropped; whether it snaps into place, goes home or vanishes is up to the game. */
  landed(place: Place): void
  /** The actor has gone home, so the game can undo what `start` has changed. */
  back?(): void
  /** The actor was dropped `there`, beside all places. */
  missed?(there: Point): void
}

/** The least `near` for a finger, in layer pixels: nobody lets go more exactly. */
const FINGER = 5

/** Lets an actor be dragged to one of its places. Dropped anywhere else, it goes home to where it stands now. */
export function dragToPlace<Place extends Point>(
  scope: Scope,
  actor: Actor,
  { places, near, nearAcross = near, lift = 0, landed, back, missed, ...rules }: Rules<Place>,
) {
  const home = { x: actor.x, y: actor.y }
  const start = (press: Press) => {
    rules.start?.(press)
    if (press.by === 'finger') actor.y -= lift
  }
  const goHome = () => {
    Object.assign(actor, home)
    back?.()
  }
  const drop = ({ by }: Press) => {
    const least = by === 'finger' ? FINGER : 0
    const isNear = ({ x, y }: Point) =>
      Math.abs(actor.x - x) < Math.max(nearAcross, least) && Math.abs(actor.y - y) < Math.max(near, least)
    const place = places().find(isNear)
    if (place) return landed(place)
    const there = { x: actor.x, y: actor.y }
    goHome()
    missed?.(there)
  }
  scope.drag(actor, { ...rules, start, drop, interrupted: goHome })
}
