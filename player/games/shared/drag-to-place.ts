import type { Actor, Point } from '../../stage/actor.ts'
import type { DragRules } from '../../stage/input.ts'
import type { Scope } from '../../stage/scope.ts'

interface Rules<Place extends Point> extends Omit<DragRules, 'drop' | 'interrupted'> {
  /** Where it may land, asked at each drop. */
  places(): readonly Place[]
  /** So near to a place it must be dropped, across and down. */
  near: number
  nearAcross?: number
  /** It lies where it was dropped; whether it snaps into place, goes home or vanishes is up to the game. */
  landed(place: Place): void
  /** It has gone home, from whatever way: it looks again as it did. */
  back?(): void
  /** It was dropped there, beside all places. */
  missed?(there: Point): void
}

/** Something is dragged to one of its places, or goes home to where it stands now. */
export function dragToPlace<Place extends Point>(
  scope: Scope,
  actor: Actor,
  { places, near, nearAcross = near, landed, back, missed, ...rules }: Rules<Place>,
) {
  const home = { x: actor.x, y: actor.y }
  const isNear = ({ x, y }: Point) => Math.abs(actor.x - x) < nearAcross && Math.abs(actor.y - y) < near
  const goHome = () => {
    Object.assign(actor, home)
    back?.()
  }
  const drop = () => {
    const place = places().find(isNear)
    if (place) return landed(place)
    const there = { x: actor.x, y: actor.y }
    goHome()
    missed?.(there)
  }
  scope.drag(actor, { ...rules, drop, interrupted: goHome })
}
