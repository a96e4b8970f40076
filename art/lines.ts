import { Path2D } from '@napi-rs/canvas'
import type { Brush } from './drawing.ts'

/** Draws lines along one path, which may be written as in an SVG. Give the widest first: each is a rim for the next. */
export function stroke(g: Brush, path: Path2D | string, ...lines: [width: number, colour: string][]) {
  const way = typeof path === 'string' ? new Path2D(path) : path
  for (const [width, colour] of lines) {
    g.lineWidth = width
    g.strokeStyle = colour
    g.stroke(way)
  }
}
