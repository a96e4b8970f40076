import { colours, shade } from '../../../../art/colours.ts'
import { type Art, type Brush, each, image } from '../../../../art/drawing.ts'
import { emoji } from '../../../../art/figures.ts'
import { box, disc, fill } from '../../../../art/shapes.ts'

/** Layers are at most this wide, except on the largest touch screens. */
const WIDTH = 2048
/** The upper bar is thicker, so that the remaining time has room on it. */
const heights = { top: 72, bottom: 44 }

/** The ball bounces off the edge with the white line: the lower one, unless the bar is mirrored. */
function drawBar(g: Brush, height: number) {
  const stripe = (colour: string, from: number, to: number) => {
    g.fillStyle = colour
    g.fillRect(0, from, WIDTH, to - from)
  }
  stripe(shade(colours.teal, -0.3), 0, height)
  stripe(colours.ink, height - 18, height)
  stripe(colours.white, height - 14, height - 6)
}

function drawPaddle(g: Brush) {
  fill(g, box(0, 0, 54, 328, 24), colours.ink, { flat: true })
  fill(g, box(4, 4, 46, 320, 20), colours.white, { flat: true })
  fill(g, box(10, 10, 34, 308, 14), colours.ink, { flat: true })
  fill(g, box(13, 13, 28, 302, 11), colours.orange)
  for (const y of [104, 164, 224]) fill(g, disc(27, y, 7), colours.white, { flat: true })
}

/** Coloured, since many patterns are black and white. */
const balls = [
  ['basketball', colours.white],
  ['soccer-ball', colours.yellow],
  ['volleyball', colours.sky],
  ['softball', colours.white],
  ['baseball', colours.pink],
]

/** The ball fills its picture. An emoji alone would leave a margin around it. */
function drawBall(g: Brush, [name, colour]: string[]) {
  fill(g, disc(40, 40, 40), colours.ink, { flat: true })
  fill(g, disc(40, 40, 36), colours.white, { flat: true })
  g.clip(disc(40, 40, 32))
  emoji(g, name, 40, 40, 70)
  g.globalCompositeOperation = 'multiply'
  fill(g, disc(40, 40, 40), colour, { flat: true })
}

export default {
  'jx_qwpzq/top.png': image(WIDTH, heights.top, g => drawBar(g, heights.top)),
  'jx_qwpzq/bottom.png': image(WIDTH, heights.bottom, g => {
    g.translate(0, heights.bottom)
    g.scale(1, -1)
    drawBar(g, heights.bottom)
  }),
  'jx_qwpzq/scrollbar_left.png': image(54, 328, drawPaddle),
  ...each(balls, (kind, k) => [`jx_qwpzq/ball${k + 1}.png`, image(80, 80, g => drawBall(g, kind))]),
} satisfies Art
