import { Path2D } from '@napi-rs/canvas'
import { colours } from '../../../../art/colours.ts'
import { type Art, type Brush, sheet } from '../../../../art/drawing.ts'
import { swing } from '../../../../art/motion.ts'
import { box, disc, fill, polygon } from '../../../../art/shapes.ts'
import { coin, drop } from '../../../../art/sound.ts'
import { sticker } from '../../../../art/sticker.ts'

const MIDDLE = 28
/** From the middle line of the snake to its side. */
const HALF = 16

/** A dark and a white line around the snake show on any pattern. Parts turn, so no light falls on them from above. */
function skin(g: Brush, shape: Path2D) {
  g.lineJoin = 'round'
  for (const [width, colour] of [
    [15, colours.white],
    [8, colours.ink],
  ] as const) {
    g.lineWidth = width
    g.strokeStyle = colour
    g.stroke(shape)
  }
  fill(g, shape, colours.green, { flat: true })
}

const spot = (g: Brush, x: number, y: number, radius: number) =>
  fill(g, disc(x, y, radius), colours.yellow, { flat: true })

/** The tip is on the left. The frame cuts off the other end, where the next part begins. */
function drawTail(g: Brush) {
  const shape = new Path2D()
  shape.moveTo(80, MIDDLE - HALF)
  shape.lineTo(56, MIDDLE - HALF)
  shape.quadraticCurveTo(30, MIDDLE - HALF + 2, 10, MIDDLE)
  shape.quadraticCurveTo(30, MIDDLE + HALF - 2, 56, MIDDLE + HALF)
  shape.lineTo(80, MIDDLE + HALF)
  shape.closePath()
  skin(g, shape)
  spot(g, 42, MIDDLE, 5)
}

function drawStraight(g: Brush) {
  skin(g, box(-20, MIDDLE - HALF, 96, 2 * HALF))
  spot(g, MIDDLE, MIDDLE, 8)
}

/** A corner leads from the frame's right side to the lower one. */
function drawCorner(g: Brush) {
  const shape = new Path2D()
  shape.moveTo(80, MIDDLE - HALF)
  shape.lineTo(56, MIDDLE - HALF)
  shape.arc(56, 56, MIDDLE + HALF, -Math.PI / 2, Math.PI, true)
  shape.lineTo(MIDDLE - HALF, 80)
  shape.lineTo(MIDDLE + HALF, 80)
  shape.arc(56, 56, MIDDLE - HALF, Math.PI, -Math.PI / 2)
  shape.lineTo(80, MIDDLE + HALF)
  shape.closePath()
  skin(g, shape)
  spot(g, 36, 36, 8)
}

/** The head from above, looking to the right. `open` is 1 for a mouth that is wide open. */
function drawHead(g: Brush, open: number) {
  const shape = new Path2D()
  shape.moveTo(-20, MIDDLE - HALF)
  shape.lineTo(4, MIDDLE - HALF)
  shape.bezierCurveTo(22, 2, 49, 8, 49, MIDDLE)
  shape.bezierCurveTo(49, 48, 22, 54, 4, MIDDLE + HALF)
  shape.lineTo(-20, MIDDLE + HALF)
  shape.closePath()
  skin(g, shape)
  g.save()
  g.clip(shape)
  const gape = 2 + 13 * open
  fill(
    g,
    polygon([
      [34 - 6 * open, MIDDLE],
      [56, MIDDLE - gape],
      [56, MIDDLE + gape],
    ]),
    open ? colours.red : colours.ink,
    { flat: true, rim: 1.5, rimColour: colours.ink },
  )
  g.restore()
  for (const side of [-1, 1]) {
    fill(g, disc(22, MIDDLE + side * 11, 7), colours.white, { flat: true, rim: 1.5, rimColour: colours.ink })
    fill(g, disc(24.5, MIDDLE + side * 11, 3.8), colours.ink, { flat: true })
  }
}

// The fourth part is never shown.
const parts = [(g: Brush) => sticker(g, 'red-apple', 28, 28, 56), drawTail, drawStraight, () => {}, drawCorner]

export default {
  'jx_tcs/snake.png': sheet(56, 56, (g, { frame }) => parts[frame](g)),
  'jx_tcs/ate.png': sheet(56, 56, (g, { frame, frames }) => drawHead(g, swing(frame / frames))),
  'jx_tcs/ate.mp3': coin(-5),
  'jx_tcs/died.mp3': drop(-3),
} satisfies Art
