import { LMV } from '../../core/lmv.ts'
import type { Actor, Point } from '../../stage/actor.ts'

/** Pixels from the middle of a thing, across and down: on any screen a finger needs 44 to hit safely. */
const REACH = 22

/** Small things are hard to hit with a finger: one that comes down beside them means the nearest. */
export function besideFinger<T>({ x, y }: Point, things: readonly T[], pictureOf: (thing: T) => Actor) {
  if (!LMV.touchDevice) return
  const far = (thing: T) => {
    const { centerX, centerY } = pictureOf(thing)
    return Math.max(Math.abs(centerX - x), Math.abs(centerY - y))
  }
  const near = things.filter(thing => far(thing) < REACH)
  return near.sort((a, b) => far(a) - far(b))[0]
}
