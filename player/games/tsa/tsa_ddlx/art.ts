import { colours } from '../../../../art/colours.ts'
import { type Art, sheet } from '../../../../art/drawing.ts'
import { disc } from '../../../../art/shapes.ts'
import { brightDot, drawingFiles, plainDot } from '../copy-drawing/copy-drawing.art.ts'

/** The last frame is a dot that waits for its line, the one before it a joined dot. */
const WAITING = 3

export default {
  ...drawingFiles('tsa_ddlx'),
  'tsa_ddlx/tsa_ddlx_circle.png': sheet(120, 120, (g, { frame }) =>
    brightDot(g, frame === WAITING ? colours.orange : colours.green),
  ),
  'tsa_ddlx/tsa_ddlx_circle_1.png': sheet(120, 120, (g, { frame }) => {
    plainDot(g, '#000000')
    if (frame !== WAITING) return
    g.globalCompositeOperation = 'destination-out'
    g.fill(disc(60, 60, 30))
  }),
} satisfies Art
