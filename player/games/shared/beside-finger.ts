import type { LMVGame } from '../../core/game.ts'
import { LMV } from '../../core/lmv.ts'
import type { Actor, Point } from '../../stage/actor.ts'

/** Design pixels from the middle of a thing, across and down. */
const REACH = 32

/** Small things are hard to hit with a finger: one that comes down beside them means the nearest. */
export function besideFinger<T>(game: LMVGame, { x, y }: Point, things: readonly T[], pictureOf: (thing: T) => Actor) {
  if (!LMV.touchDevice) return
  const far = (thing: T) => {
    const { centerX, centerY } = pictureOf(thing)
    return Math.max(Math.abs(centerX - x), Math.abs(centerY - y))
  }
  const near = things.filter(thing => far(thing) < game.hScale(REACH))
  return near.sort((a, b) => far(a) - far(b))[0]
}
