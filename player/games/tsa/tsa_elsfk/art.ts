import { colours } from '../../../../art/colours.ts'
import { type Art, image } from '../../../../art/drawing.ts'
import { stroke } from '../../../../art/lines.ts'
import { box } from '../../../../art/shapes.ts'

export default {
  // The game colours this picture.
  'tsa_elsfk/tsa_elsfk_next.png': image(
    156,
    193,
    g => stroke(g, box(5, 5, 146, 183, 20), [9, colours.ink], [4, colours.white]),
    { scale: 1.5 },
  ),
} satisfies Art
