import { Path2D } from '@napi-rs/canvas'
import { colours, eyeBlue, eyeRed } from '../../../../art/colours.ts'
import { type Art, type Brush, each, image, sheet } from '../../../../art/drawing.ts'
import { emoji, inOneColour } from '../../../../art/figures.ts'
import { stroke } from '../../../../art/lines.ts'
import { swing } from '../../../../art/motion.ts'
import { scene, WIDEST } from '../../../../art/scenes.ts'
import { disc } from '../../../../art/shapes.ts'
import { sparkle, wrong } from '../../../../art/sound.ts'
import { FRAME, HOOP } from './measures.ts'

/** Flies to the left and flaps its wings. With `wider` it's larger by that much on each side, for a rim beneath. */
function drawButterfly(g: Brush, t: number, wider = 0) {
  const steps = wider ? 24 : 1
  for (let k = 0; k < steps; k++) {
    const angle = (2 * Math.PI * k) / steps
    g.save()
    g.translate(89 + wider * Math.cos(angle), 79.5 + wider * Math.sin(angle))
    g.scale(1, 1 - 0.6 * swing(t))
    emoji(g, 'butterfly', 0, 0, 150, { turn: -82 })
    g.restore()
  }
}

/** A blue butterfly, its colour turned by `hue` degrees. In a white and a dark rim it shows on any pattern. */
const butterfly = (hue: number) =>
  sheet(178, 159, (g, { frame, frames }) => {
    const t = frame / frames
    inOneColour(g, colours.ink, g => drawButterfly(g, t, 6))
    inOneColour(g, colours.white, g => drawButterfly(g, t, 4))
    g.filter = `hue-rotate(${hue}deg)`
    drawButterfly(g, t)
  })

const butterflyFor = (colour: string) =>
  sheet(178, 159, (g, { frame, frames }) => {
    const t = frame / frames
    const paint = (g: Brush) => {
      inOneColour(g, '#000000', g => drawButterfly(g, t, 3))
      drawButterfly(g, t)
    }
    inOneColour(g, colour, paint, { detail: 0.6, bright: true })
  })

/** Where the net is held, and turns when it's swung. */
const GRIP = { x: 178, y: 345 }
/** Degrees, frame by frame. */
const turns = [0, -24, -10, 9, 14, 6]

/** Hangs down from the hoop, which stays transparent so that it doesn't hide a butterfly. */
function drawBag(g: Brush, hoop: Path2D) {
  const bag = new Path2D('M 338 128 C 372 190 398 262 382 296 C 372 318 344 314 326 292 C 300 262 262 222 234 178 Z')
  g.save()
  g.clip(bag)
  g.fillStyle = 'rgba(255, 255, 255, 0.45)'
  g.fill(bag)
  g.strokeStyle = colours.ink
  g.lineWidth = 3
  g.beginPath()
  for (let k = 0; k < 12; k++) {
    g.moveTo(180 + 28 * k, 80)
    g.lineTo(80 + 28 * k, 340)
    g.moveTo(200, 28 * k - 20)
    g.lineTo(420, 28 * k + 80)
  }
  g.stroke()
  g.restore()
  stroke(g, bag, [9, colours.ink], [4, colours.white])
  g.save()
  g.clip(hoop)
  g.clearRect(0, 0, FRAME.width, FRAME.height)
  g.restore()
}

/** Its white and dark lines show to both eyes, over butterflies and on any ground. */
function drawNet(g: Brush, frame: number) {
  const radius = HOOP.size / 2
  const [x, y] = [HOOP.left + radius, HOOP.top + radius]
  g.translate(GRIP.x, GRIP.y)
  g.rotate((turns[frame] * Math.PI) / 180)
  g.translate(-GRIP.x, -GRIP.y)
  g.lineCap = 'round'

  const hoop = disc(x, y, radius)
  drawBag(g, hoop)
  const [dx, dy] = [GRIP.x - x, GRIP.y - y]
  const share = radius / Math.hypot(dx, dy)
  const handle = `M${x + dx * share} ${y + dy * share}L${GRIP.x} ${GRIP.y}`
  stroke(g, handle, [22, colours.ink])
  stroke(g, hoop, [17, colours.ink])
  stroke(g, handle, [14, colours.wood])
  stroke(g, hoop, [9, colours.white])
}

export default {
  'tsa_phd/tsa_phd_bg.png': image(WIDEST, 768, g => scene(g, 'meadow', WIDEST, 768), { fewColours: true }),
  'tsa_phd/tsa_phd_catch.png': sheet(FRAME.width, FRAME.height, (g, { frame }) => drawNet(g, frame)),
  ...each([0, 120, 180, 280], (hue, k) => [`tsa_phd/tsa_phd_bf_bf${k + 1}.png`, butterfly(hue)]),
  'tsa_phd/tsa_phd_bf_hl1.png': butterflyFor(eyeBlue),
  'tsa_phd/tsa_phd_bf_hl2.png': butterflyFor(eyeRed),
  'tsa_phd/tsa_phd_bf_hl3.png': butterfly(210),
  'tsa_phd/tsa_phd_bf_hl4.png': butterfly(280),
  'tsa_phd/tsa_phd_right.mp3': sparkle(-3),
  'tsa_phd/tsa_phd_wrong.mp3': wrong(),
} satisfies Art
