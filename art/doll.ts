import { colours } from './colours.ts'
import type { Brush, Point } from './drawing.ts'

/** Part of a figure: a thick line with round ends, or a ball where there is one point. */
export type Limb = [colour: string, width: number, ...points: Point[]]

/**
 * A figure of limbs, the last ones in front, within a white outline, so that it shows on any pattern. Limbs in a list
 * of their own have grown together, with no rim between them.
 */
export function doll(g: Brush, parts: (Limb | Limb[])[], { rim = 3, outline = 4 } = {}) {
  const groups = parts.map(part => (isLimb(part) ? [part] : part))
  g.save()
  g.lineCap = g.lineJoin = 'round'
  const stroke = (limbs: Limb[], wider: number, ink?: string) => {
    for (const [colour, width, ...points] of limbs) {
      g.strokeStyle = ink ?? colour
      g.lineWidth = width + 2 * wider
      g.beginPath()
      for (const [x, y] of points) g.lineTo(x, y)
      // A limb with a single point is a dot. It needs some length, or nothing would be drawn.
      const [x, y] = points.at(-1)!
      g.lineTo(x + 0.01, y)
      g.stroke()
    }
  }
  stroke(groups.flat(), rim + outline, colours.white)
  for (const limbs of groups) {
    stroke(limbs, rim, colours.ink)
    stroke(limbs, 0)
  }
  g.restore()
}

const isLimb = (part: Limb | Limb[]): part is Limb => typeof part[0] === 'string'
