import { colours, eyeBlue, eyeRed } from '../../../../art/colours.ts'
import { type Art, sheet } from '../../../../art/drawing.ts'
import { brightDot, drawingFiles, plainDot } from '../copy-drawing/copy-drawing.art.ts'

export default {
  ...drawingFiles('tsa_dtlx'),
  // Both sheets have a dot for the right eye, one for the left eye, and one for the model.
  'tsa_dtlx/tsa_dtlx_circle.png': sheet(120, 120, (g, { frame }) =>
    brightDot(g, [colours.green, colours.yellow, colours.orange][frame]),
  ),
  'tsa_dtlx/tsa_dtlx_circle_1.png': sheet(120, 120, (g, { frame }) => plainDot(g, [eyeBlue, eyeRed, '#000000'][frame])),
} satisfies Art
