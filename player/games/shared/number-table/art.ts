import { Path2D } from '@napi-rs/canvas'
import { colours } from '../../../../art/colours.ts'
import { type Art, sheet } from '../../../../art/drawing.ts'
import { stroke } from '../../../../art/lines.ts'

export default {
  // A circle that closes around a found number. Through red/blue glasses both eyes see its dark green in a white rim.
  'tsa_zcy/tsa_zcy_circle.png': sheet(90, 90, (g, { frame, frames }) => {
    if (!frame) return
    const circle = new Path2D()
    circle.arc(45, 45, 39, -2, -2 + (2 * Math.PI * frame) / (frames - 1))
    g.lineCap = 'round'
    stroke(g, circle, [9, colours.white], [5, '#008a2e'])
  }),
} satisfies Art
