import type { Point } from '../../stage/actor.ts'
import type { Scope } from '../../stage/scope.ts'

interface Rules {
  /** Told where the finger takes the thing. */
  move(to: Point): void
  hold?(isHeld: boolean): void
}

/** A finger anywhere on the layer holds a thing from afar. */
export function followFinger(scope: Scope, thing: Point, { move, hold }: Rules) {
  const { pointer } = scope.layer.input
  let grip: Point | undefined
  const follow = ({ x, y }: Point) => grip && move({ x: x - grip.x, y: y - grip.y })
  scope.press(null, ({ x, y }) => {
    grip = { x: x - thing.x, y: y - thing.y }
    hold?.(true)
  })
  scope.release(null, end => {
    follow(end)
    grip = undefined
    hold?.(false)
  })
  scope.step(() => follow(pointer))
}
