import { Drawing } from '../../stage/actor.ts'
import type { Box } from './contact.ts'

interface Look {
  /** Width of the line, in layer pixels. */
  line: number
  colour: string
  /** Sets the line off from patterns that are as light or as dark as it is. */
  rim: string
}

/** A line around a box, just outside it. */
export function boxFrame({ left, top, right, bottom }: Box, { line, colour, rim }: Look) {
  const [width, height] = [right - left + 2 * line, bottom - top + 2 * line]
  const paint = (g: CanvasRenderingContext2D | OffscreenCanvasRenderingContext2D) => {
    for (const [thick, stroke] of [
      [2 * line, rim],
      [line, colour],
    ] as const) {
      g.lineWidth = thick
      g.strokeStyle = stroke
      g.strokeRect(line / 2, line / 2, width - line, height - line)
    }
  }
  return new Drawing(width, height, paint, { x: left - line, y: top - line })
}
