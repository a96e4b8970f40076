import type { Actor, Point } from '../../stage/actor.ts'
import type { Scope } from '../../stage/scope.ts'
import { fitInside } from './contact.ts'

/** In pixels of the window: a finger that moves no further only rests. */
const TREMBLE = 5

interface Rules {
  /** A mouse leads the thing as well, while any of its buttons but the right one is down. */
  anyButton?: boolean
  /** Called when the finger moves, but not when it only comes down. `to` is where it leads the thing. */
  move(to: Point): void
  /** Called just before the finger takes hold of the thing, and when it lets go. */
  hold?(isHeld: boolean, at: Point): void
}

/** Gives a function that tells where a thing heads: to the mouse, or where a finger leads it, never off the layer. */
export function goalOf(scope: Scope, thing: Actor, moved?: () => void) {
  const { width, height, input } = scope.layer
  let goal = { x: thing.x, y: thing.y }
  const move = (to: Point) => {
    goal = fitInside(to, thing, { left: 0, top: 0, right: width, bottom: height })
    moved?.()
  }
  // The thing stops when a finger comes down, whatever has led it before.
  const hold = (isHeld: boolean) => {
    if (isHeld) goal = { x: thing.x, y: thing.y }
  }
  followFinger(scope, thing, { move, hold })
  return () => (input.pointer.by === 'mouse' ? input.pointer : goal)
}

/** A finger leads a thing from anywhere on the layer, so that it needn't cover the thing. */
export function followFinger(scope: Scope, thing: Point, { anyButton, move, hold }: Rules) {
  const { layer } = scope
  const { pointer } = layer.input
  const rules = { each: true, ...(anyButton ? { anyButton } : { by: 'finger' as const }) }
  let grip: Point | undefined
  let last: Point = pointer
  const follow = ({ x, y }: Point) => {
    if (!grip || (x === last.x && y === last.y)) return
    last = { x, y }
    move({ x: x - grip.x, y: y - grip.y })
  }
  const press = (at: Point) => {
    hold?.(true, at)
    const { x, y } = at
    grip = { x: x - thing.x, y: y - thing.y }
    last = { x, y }
  }
  const release = (end: Point) => {
    follow(end)
    grip = undefined
    hold?.(false, end)
  }
  scope.press(null, press, rules)
  scope.release(null, release, { ...rules, always: true })
  // Where a finger rests that came down before the round began. It leads the thing only once it really moves.
  let rest: Point | undefined
  const wake = () => {
    rest ??= { x: pointer.x, y: pointer.y }
    const { x, y } = layer.windowPixel
    if (Math.hypot((pointer.x - rest.x) / x, (pointer.y - rest.y) / y) > TREMBLE) press(rest)
  }
  scope.step(() => {
    const leads = pointer.down && (anyButton || pointer.by === 'finger')
    if (!leads && grip) release(pointer)
    if (leads && !grip) wake()
    else rest = undefined
    follow(pointer)
  })
}
