import type { Point } from '../../stage/actor.ts'

/** Anything that has edges; an actor, for example. */
export interface Box {
  left: number
  right: number
  top: number
  bottom: number
}

export const overlap = (a: Box, b: Box) => a.left < b.right && b.left < a.right && a.top < b.bottom && b.top < a.bottom

const middle = ({ left, right, top, bottom }: Box) => ({ x: (left + right) / 2, y: (top + bottom) / 2 })

/** Whether a round ball and a box meet. */
export function meets(ball: Box, box: Box, radius = (ball.right - ball.left) / 2) {
  const { x, y } = middle(ball)
  const dx = x - Math.min(Math.max(x, box.left), box.right)
  const dy = y - Math.min(Math.max(y, box.top), box.bottom)
  return Math.hypot(dx, dy) < radius
}

/**
 * Turns a thing's speed inwards at the edges of an area. Simply reversing it would trap a thing that is still beyond
 * the edge on the next step. Tells whether the speed has changed; leave out edges that are open.
 */
export function keepInside(speed: Point, thing: Box, area: Partial<Box>) {
  const { left = Number.NEGATIVE_INFINITY, top = Number.NEGATIVE_INFINITY } = area
  const { right = Number.POSITIVE_INFINITY, bottom = Number.POSITIVE_INFINITY } = area
  const before = { ...speed }
  if (thing.left <= left) speed.x = Math.abs(speed.x)
  if (thing.right >= right) speed.x = -Math.abs(speed.x)
  if (thing.top <= top) speed.y = Math.abs(speed.y)
  if (thing.bottom >= bottom) speed.y = -Math.abs(speed.y)
  return speed.x !== before.x || speed.y !== before.y
}

/** The place nearest to a thing's middle at which all of it is within the area. */
export const fitInside = ({ x, y }: Point, { width, height }: { width: number; height: number }, area: Box): Point => ({
  x: Math.min(Math.max(x, area.left + width / 2), area.right - width / 2),
  y: Math.min(Math.max(y, area.top + height / 2), area.bottom - height / 2),
})

export interface Ball extends Point {
  speed: Point
}

/**
 * Two balls that touch exchange the speeds that bring them together, and lose nothing. If they part already, they go
 * on. Balls that overlap are moved apart, which makes them no faster.
 */
export function knock(a: Ball, b: Ball, diameter: number) {
  const distance = Math.hypot(b.x - a.x, b.y - a.y)
  if (distance > diameter) return
  const [x, y] = distance ? [(b.x - a.x) / distance, (b.y - a.y) / distance] : [1, 0]
  const closing = Math.max((a.speed.x - b.speed.x) * x + (a.speed.y - b.speed.y) * y, 0)
  const deep = (diameter - distance) / 2
  for (const [ball, way] of [
    [a, -1],
    [b, 1],
  ] as const) {
    ball.speed.x += way * closing * x
    ball.speed.y += way * closing * y
    ball.x += way * deep * x
    ball.y += way * deep * y
  }
}
