import type { Point } from '../../../stage/actor.ts'

/**
 * Pulls a rope by its head: each point follows the one ahead of it at a distance of `apart`. Returns the first point
 * that touches something, if any does; the points behind it then stay where they were.
 */
export function pull(rope: Point[], head: Point, apart: number, touches: (point: Point) => boolean) {
  return rope.find((point, i) => {
    const before = rope[i - 1]
    if (before) {
      const angle = Math.atan2(point.y - before.y, point.x - before.x)
      point.x = before.x + apart * Math.cos(angle)
      point.y = before.y + apart * Math.sin(angle)
    } else Object.assign(point, { x: head.x, y: head.y })
    return touches(point)
  })
}
