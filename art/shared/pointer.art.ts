import { colours } from '../colours.ts'
import { type Art, sheet } from '../drawing.ts'
import { box, fill, polygon, star } from '../shapes.ts'

export default {
  // The pen's tip is at (8, 6), as `addPen` expects it. The second frame is the pressed pen.
  'img/pointer.png': sheet(64, 64, (g, { frame }) => {
    g.translate(8, 6)
    if (frame) fill(g, star(2, 4, 9, { points: 8, inner: 0.5 }), colours.white, { rim: 1.5, rimColour: colours.orange })
    g.rotate(-Math.PI / 4)
    g.lineJoin = 'round'
    g.strokeStyle = colours.white
    g.lineWidth = 7
    const tip = polygon([
      [0, 0],
      [8, 17],
      [-8, 17],
    ])
    const shaft = box(-8, 17, 16, 34, 3)
    g.stroke(tip)
    g.stroke(shaft)
    fill(g, tip, '#ffdca8', { rim: 1.5, rimColour: colours.ink })
    fill(g, shaft, frame ? colours.orange : colours.yellow, { rim: 1.5, rimColour: colours.ink })
    fill(g, box(-8, 43, 16, 9, 4), colours.pink, { rim: 1.5, rimColour: colours.ink })
    fill(
      g,
      polygon([
        [0, 0],
        [3.2, 7],
        [-3.2, 7],
      ]),
      colours.ink,
      { flat: true },
    )
  }),
} satisfies Art
