import { colours, eyeBlue, eyeRed, shade } from '../../../../art/colours.ts'
import { type Art, type Brush, image, sheet } from '../../../../art/drawing.ts'
import { swing } from '../../../../art/motion.ts'
import { dice, WIDEST } from '../../../../art/scenes.ts'
import { arrow, ball, box, disc, fill, polygon, star } from '../../../../art/shapes.ts'

/** In design pixels: the field on which the circle drifts. */
const BOX = { width: 900, height: 620 }
/** Thickness of the frame around the field, in design pixels. */
const FRAME = 22

/** Fits files to a screen 1080 high, "@2x" files to one 2160 high. */
const size = { scale: 1080 / 768 }

/** A ring for both eyes. Its middle is half transparent. */
function paintRing(g: Brush, colour: string) {
  g.globalAlpha = 0.35
  fill(g, disc(170, 170, 140), colour, { flat: true })
  g.globalAlpha = 1
  for (const [width, stroke] of [
    [54, colours.ink],
    [44, colours.white],
    [32, colour],
  ] as const) {
    g.strokeStyle = stroke
    g.lineWidth = width
    g.stroke(disc(170, 170, 142))
  }
}

function paintPoint(g: Brush, colour: string) {
  fill(g, disc(74, 74, 73), colours.ink, { flat: true })
  fill(g, disc(74, 74, 68), colours.white, { flat: true })
  ball(g, 74, 74, 60, colour)
  fill(g, star(74, 74, 40), colours.white, { flat: true, rim: 4, rimColour: colours.ink })
}

/** A ring for one eye. It keeps off the frame's edge, or a shrunk sheet would show traces in the other eye's frame. */
function paintRingFor(g: Brush, eye: string) {
  g.strokeStyle = eye
  g.lineWidth = 46
  g.stroke(disc(170, 170, 141))
}

function paintPointFor(g: Brush, eye: string) {
  fill(g, disc(74, 74, 69), eye, { flat: true })
  g.globalCompositeOperation = 'destination-out'
  g.fill(star(74, 74, 44))
}

/** Waves that spread from the point's edge, without covering the point. */
function paintLight(g: Brush, t: number) {
  for (const wave of [t, (t + 0.5) % 1]) {
    g.globalAlpha = 1 - wave
    for (const [width, colour] of [
      [11, colours.ink],
      [7, colours.white],
    ] as const) {
      g.strokeStyle = colour
      g.lineWidth = width
      g.stroke(disc(105, 105, 79 + 20 * wave))
    }
  }
}

/** An arrow that leads from the point to the circle, which is to the left. */
function paintArrow(g: Brush, t: number) {
  const x = 160 - 24 * swing(t)
  fill(g, arrow(x, 80, 66, -90), colours.white, { rim: 6, rimColour: colours.ink })
}

/** Dark and calm, since the game is played on the field in front of it. */
function paintSpace(g: Brush) {
  const roll = dice(5)
  g.fillStyle = '#000000'
  g.fillRect(0, 0, WIDEST, 768)
  for (let k = 0; k < 130; k++) {
    const spot = star(WIDEST * roll(), 768 * roll(), 3 + 7 * roll(), { points: 4, inner: 0.3 })
    fill(g, spot, shade(colours.grey, -0.2 - 0.5 * roll()), { flat: true })
  }
}

function paintContent(g: Brush, colour: string) {
  g.fillStyle = colour
  g.fillRect(0, 0, BOX.width, BOX.height)
}

function paintFrame(g: Brush) {
  const [width, height] = [BOX.width + 2 * FRAME, BOX.height + 2 * FRAME]
  fill(g, box(0, 0, width, height, 18), colours.white, { flat: true })
  fill(g, box(3, 3, width - 6, height - 6, 15), colours.grey)
  fill(g, box(FRAME - 3, FRAME - 3, BOX.width + 6, BOX.height + 6, 4), colours.white, { flat: true })
  for (const x of [FRAME / 2 + 1, width - FRAME / 2 - 1]) {
    for (const y of [FRAME / 2 + 1, height - FRAME / 2 - 1]) fill(g, disc(x, y, 4.5), colours.white, { flat: true })
  }
  g.clearRect(FRAME, FRAME, BOX.width, BOX.height)
}

function paintCursor(g: Brush) {
  const shape = polygon([
    [2, 2],
    [2, 27],
    [8.5, 21.5],
    [13, 31],
    [17.5, 29],
    [13, 19.5],
    [21, 19],
  ])
  fill(g, shape, colours.white, { flat: true, rim: 1.8, rimColour: colours.ink })
}

/** Paints a sheet with two frames, one in each colour. */
const looks =
  (paint: (g: Brush, colour: string) => void, first: string, second: string) =>
  (g: Brush, { frame }: { frame: number }) =>
    paint(g, frame ? second : first)

export default {
  'tsa_gdzz/tsa_gdzz_circle_yellow.png': sheet(340, 340, looks(paintRing, colours.green, colours.yellow)),
  'tsa_gdzz/tsa_gdzz_point_green.png': sheet(148, 148, looks(paintPoint, colours.yellow, colours.green)),
  'tsa_gdzz/tsa_gdzz_circle_yellow_hl.png': sheet(340, 340, looks(paintRingFor, eyeBlue, eyeRed)),
  'tsa_gdzz/tsa_gdzz_point_green_hl.png': sheet(148, 148, looks(paintPointFor, eyeRed, eyeBlue)),
  'tsa_gdzz/tsa_gdzz_light.png': sheet(210, 210, (g, { frame, frames }) => paintLight(g, frame / frames)),
  'tsa_gdzz/tsa_gdzz_arrow.png': sheet(320, 160, (g, { frame, frames }) => paintArrow(g, frame / frames)),
  'tsa_gdzz/tsa_gdzz_cursor.png': image(24, 34, paintCursor, size),
  'tsa_gdzz/tsa_gdzz_bg.png': image(WIDEST, 768, paintSpace, { ...size, fewColours: true }),
  'tsa_gdzz/tsa_gdzz_content.png': image(BOX.width, BOX.height, g => paintContent(g, '#1c2340'), size),
  'tsa_gdzz/tsa_gdzz_content_hl.png': image(BOX.width, BOX.height, g => paintContent(g, '#ff00ff'), size),
  'tsa_gdzz/tsa_gdzz_frame.png': image(BOX.width + 2 * FRAME, BOX.height + 2 * FRAME, paintFrame, size),
} satisfies Art
