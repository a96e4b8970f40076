import { colours } from './colours.ts'
import type { Brush, Point } from './drawing.ts'

/** Part of a figure: a thick line with round ends, or a ball where there is one point. */
export type Limb = [colour: string, width: number, ...points: Point[]]

/** A figure of limbs, the last ones in front, within one white outline: it shows on any pattern. */
export function doll(g: Brush, limbs: Limb[], { rim = 3, outline = 4 } = {}) {
  g.save()
  g.lineCap = g.lineJoin = 'round'
  for (const [, width, ...points] of limbs) stroke(g, colours.white, width + 2 * (rim + outline), points)
  for (const [colour, width, ...points] of limbs) {
    stroke(g, colours.ink, width + 2 * rim, points)
    stroke(g, colour, width, points)
  }
  g.restore()
}

function stroke(g: Brush, colour: string, width: number, points: Point[]) {
  g.strokeStyle = colour
  g.lineWidth = width
  g.beginPath()
  g.moveTo(...points[0])
  for (const point of points) g.lineTo(...point)
  g.stroke()
}
