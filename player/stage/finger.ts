import type { Actor, Eye, Point } from './actor.ts'
import type { Place } from './input.ts'
import type { Layer } from './layer.ts'

/** Pixels of the window that a finger needs, across and down, to hit something safely. */
const ROOM = 44

/** The nearest thing, if a finger came down close enough beside it to mean it: small things are hard to hit. */
export function besideFinger(layer: Layer, point: Place, things: readonly Actor[]) {
  const { by = layer.input.pointer.by } = point
  if (by === 'mouse') return
  const near = things
    .filter(thing => isShown(thing, layer, point.eye))
    .map(thing => ({ thing, far: farFrom(thing, layer, point) }))
    .filter(({ far }) => far <= 1)
  return near.sort((a, b) => a.far - b.far).at(0)?.thing
}

function isShown(thing: Actor, layer: Layer, eye?: Eye) {
  let one: Actor | undefined = thing
  while (one?.visible && !(eye && one.ownHalfOnly && one.eye !== eye)) {
    if (one === layer.scene) return true
    one = one.parent
  }
  return false
}

/** Distance from the thing's middle. 1 is the thing's edge, or that of a finger's `ROOM` if it lies further out. */
function farFrom(thing: Actor, layer: Layer, point: Point) {
  const { at, scaleX, scaleY } = seenFrom(thing, point)
  const { naturalWidth: width, naturalHeight: height } = thing
  const { x, y } = layer.windowPixel
  const across = Math.max(width, (ROOM * x) / scaleX)
  const down = Math.max(height, (ROOM * y) / scaleY)
  return Math.max(Math.abs(at.x - width / 2) / (across / 2), Math.abs(at.y - height / 2) / (down / 2))
}

/** A point of the scene in the actor's own pixels, and how large those are on the scene. */
function seenFrom(actor: Actor, point: Point): { at: Point; scaleX: number; scaleY: number } {
  const outer = actor.parent ? seenFrom(actor.parent, point) : { at: point, scaleX: 1, scaleY: 1 }
  return {
    at: actor.toOwn(outer.at),
    scaleX: outer.scaleX * Math.abs(actor.scaleX),
    scaleY: outer.scaleY * Math.abs(actor.scaleY),
  }
}
