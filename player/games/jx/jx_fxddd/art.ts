import { Path2D } from '@napi-rs/canvas'
import { colours, shade } from '../../../../art/colours.ts'
import { type Art, type Brush, image, sheet } from '../../../../art/drawing.ts'
import { stroke } from '../../../../art/lines.ts'
import { progress, slowDown, swing } from '../../../../art/motion.ts'
import { outlines } from '../../../../art/outlines.ts'
import { box, disc, fill, star } from '../../../../art/shapes.ts'
import { coin, drop, sound, voice } from '../../../../art/sound.ts'
import { sticker } from '../../../../art/sticker.ts'
import { text } from '../../../../art/text.ts'

/** Pixels of a file for a design pixel. */
const scale = 1080 / 768

/** Size of the flyer's frames. */
const [WIDTH, HEIGHT] = [576, 540]
/** The middle of the flyer's body, in its frame. */
const [X, Y] = [288, 323]
const BODY = 264

const feathers = new Path2D(
  'M0 12 C-20 -30 -40 -120 -132 -128 Q-150 -104 -122 -88 Q-150 -66 -112 -54 Q-130 -30 -88 -24 Q-96 2 -50 8 Q-30 30 0 12Z',
)

/** A wing hangs on the back. Unturned, it points up and backwards. `turn` is in degrees, clockwise. */
function drawWing(g: Brush, x: number, y: number, turn: number, colour: string) {
  g.save()
  g.translate(x, y)
  g.rotate((turn * Math.PI) / 180)
  g.lineJoin = 'round'
  stroke(g, feathers, [18, colours.white], [9, colours.ink])
  fill(g, feathers, colour, { flat: true })
  g.restore()
}

const drawBody = (g: Brush) => sticker(g, 'pig', X, Y, BODY, { flip: true, inked: true })

function drawPiglet(g: Brush, wings: number) {
  drawWing(g, X + 20, Y - 40, 30 - wings, shade(colours.sky, 0.2))
  drawBody(g)
  drawWing(g, X, Y - 30, -wings, colours.white)
}

/** By how many degrees the wings are lowered (below 0: raised) in three beats, which begin and end at 0. */
const flying = (t: number) => 70 * Math.sin(6 * Math.PI * t)

/** The flyer turns on its back, and stars circle above it. */
function drawFall(g: Brush, t: number) {
  g.save()
  g.translate(X, Y - 30 * t)
  g.rotate(Math.PI * slowDown(t))
  g.translate(-X, -Y)
  drawPiglet(g, 40 * Math.sin(8 * Math.PI * t) * (1 - t) + 60 * t)
  g.restore()
  for (let k = 0; k < 4; k++) {
    const angle = 2 * Math.PI * (t + k / 4)
    const [x, y] = [X + 120 * Math.cos(angle), Y - 180 + 26 * Math.sin(angle)]
    fill(g, star(x, y, 24 * progress(t, 0.1, 0.4) + 1), colours.yellow, { rim: 4, rimColour: colours.ink })
  }
}

/** The coin spins. */
function drawCoin(g: Brush, t: number) {
  const wide = Math.abs(Math.cos(Math.PI * t))
  g.translate(80, 80)
  g.scale(Math.max(wide, 0.12), 1)
  fill(g, disc(0, 0, 78), colours.ink, { flat: true })
  fill(g, disc(0, 0, 71), colours.white, { flat: true })
  fill(g, disc(0, 0, 62), colours.yellow, { rim: 3, rimColour: colours.ink })
  fill(g, star(0, 2, 40), shade(colours.orange, -0.1), { flat: true })
}

function drawFlash(g: Brush, t: number) {
  g.globalAlpha = 1 - progress(t, 0.6, 1)
  for (let k = 0; k < 8; k++) {
    const angle = (k * Math.PI) / 4
    const far = 70 + 100 * slowDown(t)
    const at = [200 + far * Math.cos(angle), 200 + far * Math.sin(angle)] as const
    fill(g, star(...at, 26 - 14 * t), colours.yellow, { rim: 4, rimColour: colours.ink })
  }
  text(g, '+35', 200, 200 - 40 * t, 96, { colour: colours.white, rim: colours.ink })
}

/** The cup leaps, and throws stars. */
function drawCup(g: Brush, t: number) {
  for (let k = 0; k < 9; k++) {
    const angle = Math.PI * (1.05 + k * 0.1125)
    const far = 205 * slowDown(t)
    const size = 34 * Math.min(3 * t, 1) * (1 - 0.5 * t)
    const at = [220 + far * Math.cos(angle), 240 + far * Math.sin(angle)] as const
    if (size) fill(g, star(...at, size, { turn: 120 * t }), colours.yellow, { rim: 5, rimColour: colours.ink })
  }
  sticker(g, 'trophy', 220, 240 - 30 * swing(2 * t), 330, { turn: 9 * Math.sin(4 * Math.PI * t), inked: true })
}

const [TOWER, HIGH] = [99, 352]
const brick = '#d8694a'

/** A lower tower: its cap is at the upper end, where the gap is. */
function drawTower(g: Brush) {
  fill(g, box(3, 4, TOWER - 6, HIGH + 20), colours.white, { flat: true })
  fill(g, box(6, 8, TOWER - 12, HIGH + 20), colours.ink, { flat: true })
  fill(g, box(9, 8, TOWER - 18, HIGH + 20), brick, { flat: true })
  g.fillStyle = shade(brick, -0.35)
  for (let row = 0; row * 20 < HIGH; row++) {
    const y = 34 + row * 20
    g.fillRect(9, y, TOWER - 18, 2.5)
    for (const x of row % 2 ? [36, 63] : [22, 49, 76]) g.fillRect(x - 1, y, 2.5, 20)
  }
  fill(g, box(0, 0, TOWER, 31, 6), colours.white, { flat: true })
  fill(g, box(2.5, 2.5, TOWER - 5, 26, 4), colours.ink, { flat: true })
  fill(g, box(5.5, 5.5, TOWER - 11, 20, 2), colours.yellow)
}

/** The ground's width in design pixels: enough for screens of 32:9. */
const GROUND = 2740

function drawGround(g: Brush) {
  const stripe = (colour: string, from: number, to: number) => {
    g.fillStyle = colour
    g.fillRect(0, from, GROUND, to - from)
  }
  stripe(colours.white, 0, 3)
  stripe(colours.ink, 3, 6)
  stripe(colours.green, 6, 26)
  stripe(colours.wood, 26, 72)
  for (let x = 0; x < GROUND; x += 20) {
    fill(g, disc(x + 10, 26, 10), colours.green, { flat: true })
    fill(g, disc(x + 4 + (x % 60) / 6, 48 + (x % 80) / 6, 3), shade(colours.wood, -0.3), { flat: true })
  }
}

const upsideDown = (draw: (g: Brush) => void) => (g: Brush) => {
  g.translate(0, HIGH)
  g.scale(1, -1)
  draw(g)
}

export default {
  'jx_fxddd/jx_fxddd_fly.png': sheet(WIDTH, HEIGHT, (g, { frame, frames }) => drawPiglet(g, flying(frame / frames))),
  'jx_fxddd/jx_fxddd_fall.png': sheet(WIDTH, HEIGHT, (g, { frame, frames }) => drawFall(g, frame / (frames - 1))),
  // An outline of the body alone, since the wings can't touch anything.
  'jx_fxddd/jx_fxddd_fly.json': outlines({ 'jx_fxddd_fly@2x': image(WIDTH, HEIGHT, drawBody) }),
  'jx_fxddd/jx_fxddd_coin.png': sheet(160, 160, (g, { frame, frames }) => drawCoin(g, frame / frames)),
  'jx_fxddd/jx_fxddd_light.png': sheet(400, 400, (g, { frame, frames }) => drawFlash(g, frame / (frames - 1))),
  'jx_fxddd/jx_fxddd_award.png': sheet(440, 440, (g, { frame, frames }) => drawCup(g, frame / (frames - 1))),
  'jx_fxddd/jx_fxddd_land.png': image(GROUND, 71, drawGround, { scale, fewColours: true }),
  'jx_fxddd/jx_fxddd_pipe_down.png': image(TOWER, HIGH, drawTower, { scale }),
  'jx_fxddd/jx_fxddd_pipe_up.png': image(TOWER, HIGH, upsideDown(drawTower), { scale }),
  'jx_fxddd/jx_fxddd_fly.mp3': sound([voice('wind', 'C5>C6:0.8', { volume: 0.5 })]),
  'jx_fxddd/jx_fxddd_right.mp3': coin(2),
  'jx_fxddd/jx_fxddd_wrong.mp3': drop(-5),
  'jx_fxddd/jx_fxddd_success.mp3': sound([voice('horn', 'G4 C5 E5 G5:2 E5 G5:4'), voice('bell', '-:3 G5:2 - C6:4')]),
} satisfies Art
