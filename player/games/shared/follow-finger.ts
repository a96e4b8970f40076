import type { Point } from '../../stage/actor.ts'
import type { Scope } from '../../stage/scope.ts'

interface Rules {
  /** The middle button holds it too. */
  anyButton?: boolean
  /** Told where the finger takes the thing, whenever it moves: one that only comes down leads nothing. */
  move(to: Point): void
  hold?(isHeld: boolean): void
}

/** A finger, or a pressed mouse, holds a thing from afar, anywhere on the layer. */
export function followFinger(scope: Scope, thing: Point, { anyButton, move, hold }: Rules) {
  const { pointer } = scope.layer.input
  let grip: Point | undefined
  let last: Point = pointer
  const follow = ({ x, y }: Point) => {
    if (!grip || (x === last.x && y === last.y)) return
    last = { x, y }
    move({ x: x - grip.x, y: y - grip.y })
  }
  const press = ({ x, y }: Point) => {
    grip = { x: x - thing.x, y: y - thing.y }
    last = { x, y }
    hold?.(true)
  }
  const release = (end: Point) => {
    follow(end)
    grip = undefined
    hold?.(false)
  }
  scope.press(null, press, { anyButton })
  scope.release(null, release, { anyButton, always: true })
  scope.step(() => follow(pointer))
}
