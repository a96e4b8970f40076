import { colours } from '../../../../art/colours.ts'
import { type Art, image } from '../../../../art/drawing.ts'
import { box } from '../../../../art/shapes.ts'

export default {
  // The game gives it its colour.
  'tsa_elsfk/tsa_elsfk_next.png': image(
    156,
    193,
    g => {
      for (const [width, colour] of [
        [9, colours.ink],
        [4, colours.white],
      ] as const) {
        g.lineWidth = width
        g.strokeStyle = colour
        g.stroke(box(5, 5, 146, 183, 20))
      }
    },
    { scale: 1.5 },
  ),
} satisfies Art
