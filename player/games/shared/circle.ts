import type { Actor, Point } from '../../stage/actor.ts'
import type { Scope } from '../../stage/scope.ts'
import type { Box } from './contact.ts'

/** The point `way` pixels along the track, clockwise from the top left corner. */
export function along({ left, top, right, bottom }: Box, way: number): Point {
  const [across, down] = [right - left, bottom - top]
  const rest = way % (2 * (across + down))
  if (rest < across) return { x: left + rest, y: top }
  if (rest < across + down) return { x: right, y: top + rest - across }
  if (rest < 2 * across + down) return { x: right - (rest - across - down), y: bottom }
  return { x: left, y: bottom - (rest - 2 * across - down) }
}

/** Sends a thing round and round, beginning `from` pixels along the track, at `speed` pixels a second. */
export function circle(scope: Scope, thing: Actor, track: Box, from: number, speed: number) {
  const begun = scope.now
  const place = () => Object.assign(thing, along(track, from + ((scope.now - begun) * speed) / 1000))
  place()
  scope.step(place)
}
