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
 * The edges of an area turn a speed inwards: just reversed, what is still beyond an edge on the next step would stick to it.
 * Tells whether there was an edge; leave out those that are open.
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

/** A box that a ball has met turns its speed away, on the side where the ball is least deep in it. */
export function turnAway(speed: Point, ball: Box, box: Box) {
  const depths = [ball.right - box.left, box.right - ball.left, ball.bottom - box.top, box.bottom - ball.top]
  const side = depths.indexOf(Math.min(...depths))
  if (side < 2) speed.x = (side === 0 ? -1 : 1) * Math.abs(speed.x)
  else speed.y = (side === 2 ? -1 : 1) * Math.abs(speed.y)
}

export interface Ball extends Point {
  speed: Point
}

/** Two equal balls that touch lose nothing: they exchange what brings them together. If they part already, they go on. */
export function knock(a: Ball, b: Ball) {
  const [dx, dy] = [b.x - a.x, b.y - a.y]
  const distance = Math.hypot(dx, dy) || 1
  const closing = ((a.speed.x - b.speed.x) * dx + (a.speed.y - b.speed.y) * dy) / distance
  if (closing <= 0) return
  const [x, y] = [(closing * dx) / distance, (closing * dy) / distance]
  a.speed.x -= x
  a.speed.y -= y
  b.speed.x += x
  b.speed.y += y
}
