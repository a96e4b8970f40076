import { colours } from '../../../../art/colours.ts'
import { type Art, sheet } from '../../../../art/drawing.ts'

/** Dark green in a white rim: both eyes see it through red/blue glasses, on any ground. */
const strokes = [
  [9, colours.white],
  [5, '#008a2e'],
] as const

export default {
  // A circle is drawn around what has been found.
  'tsa_zcy/tsa_zcy_circle.png': sheet(90, 90, (g, { frame, frames }) => {
    if (!frame) return
    const turn = (2 * Math.PI * frame) / (frames - 1)
    for (const [width, colour] of strokes) {
      g.lineWidth = width
      g.strokeStyle = colour
      g.lineCap = 'round'
      g.beginPath()
      g.arc(45, 45, 39, -2, -2 + turn)
      g.stroke()
    }
  }),
} satisfies Art
