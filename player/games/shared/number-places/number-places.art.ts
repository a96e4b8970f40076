import type { Path2D } from '@napi-rs/canvas'
import { colours } from '../../../../art/colours.ts'
import { image } from '../../../../art/drawing.ts'
import { stroke } from '../../../../art/lines.ts'
import { box, polygon, star } from '../../../../art/shapes.ts'

/** A box with round corners, and one with cut corners. */
export const boxShapes = [
  box(5, 5, 60, 60, 16),
  polygon([
    [20, 5],
    [50, 5],
    [65, 20],
    [65, 50],
    [50, 65],
    [20, 65],
    [5, 50],
    [5, 20],
  ]),
]

/** A white line with dark edges, for both eyes on any ground. Without `filling` the page shows behind the numbers. */
export const outline = (shape: Path2D, filling?: string) =>
  image(
    70,
    70,
    g => {
      g.lineJoin = 'round'
      stroke(g, shape, [9, colours.ink], [4, colours.white])
      if (!filling) return
      g.fillStyle = filling
      g.fill(shape)
    },
    { scale: 2 },
  )

export const marker = outline(star(35, 37, 28), colours.white)
