import { colours } from '../colours.ts'
import { type Art, type Brush, type Moment, sheet } from '../drawing.ts'
import { emoji, inOneColour, type Pose } from '../figures.ts'
import { stroke } from '../lines.ts'
import { progress, settle, slowDown } from '../motion.ts'
import { cross, disc, fill, star, tick } from '../shapes.ts'
import { widened } from '../sticker.ts'
import { text } from '../text.ts'

// Both eyes must see an answer through red/blue glasses: dark on light or light on dark, never by hue alone.
const darkGreen = '#0b8a3e'
const darkRed = '#800f32'

/** Pops up, stays, and shrinks in the last frames. The painter's (0, 0) is the frame's middle. */
const answer = (paint: (g: Brush, moment: Moment) => void) =>
  sheet(300, 300, (g, moment) => {
    const { frame } = moment
    const size = settle(progress(frame, -1, 6)) * (1 - progress(frame, 16, 20) ** 2)
    g.translate(150, 150)
    g.scale(size, size)
    paint(g, moment)
  })

const drawPlate = (g: Brush, rim: string) => {
  fill(g, disc(0, 0, 96), rim, { rim: 4, rimColour: colours.ink })
  fill(g, disc(0, 0, 80), colours.white, { flat: true })
}

/** A yellow hand with a dark rim within a white one. Brown lines part its fingers, even through the red lens. */
function drawHand(g: Brush, name: string, size: number, pose: Pose = {}) {
  for (const [colour, rim] of [
    [colours.white, 14],
    [colours.ink, 8],
  ] as const) {
    inOneColour(g, colour, g => widened(g, name, 0, 0, size, rim, pose))
  }
  emoji(g, name, 0, 0, size, { ...pose, exchange: ['#faa700', colours.brown] })
}

/** Little stars that fly off to all sides. */
function drawBurst(g: Brush, frame: number) {
  const far = slowDown(progress(frame, 2, 16))
  for (let k = 0; k < 10; k++) {
    const angle = (k * 2 * Math.PI) / 10 + 0.3
    const distance = 85 + 50 * far
    const place = star(Math.cos(angle) * distance, Math.sin(angle) * distance, 17 * (1 - far) ** 0.5)
    fill(g, place, [colours.yellow, colours.white][k % 2], { rim: 2, rimColour: colours.ink })
  }
}

const shake = (g: Brush, frame: number) => g.rotate(0.16 * Math.sin(frame * 1.3) * (1 - progress(frame, 5, 15)))

const wellDone = { cn: '太棒了', tw: '太棒了', en: 'Great!' }

export default {
  'img/right_0.png': answer((g, { frame }) => {
    drawBurst(g, frame)
    drawPlate(g, colours.green)
    tick(g, 0, 0, 78, darkGreen, progress(frame, 2, 8))
  }),
  'img/right_1.png': answer((g, { frame }) => {
    drawBurst(g, frame)
    drawPlate(g, colours.yellow)
    drawHand(g, 'thumbs-up', 112, { turn: -14 * Math.sin(frame * 0.7) })
  }),
  'img/right_2.png': answer((g, { frame, lang }) => {
    drawBurst(g, frame)
    fill(g, star(0, 0, 112, { points: 12, inner: 0.84, turn: frame * 1.5 }), colours.yellow, {
      rim: 4,
      rimColour: colours.ink,
    })
    text(g, wellDone[lang], 0, 0, 62, { width: 172, rim: colours.white })
  }),
  'img/wrong.png': answer((g, { frame }) => {
    shake(g, frame)
    drawPlate(g, colours.orange)
    cross(g, 0, 0, 82, darkRed, progress(frame, 1, 8))
  }),

  'style/check/check_right0.png': answer((g, { frame }) => {
    drawBurst(g, frame)
    tick(g, 0, 0, 118, darkGreen, progress(frame, 0, 7))
  }),
  'style/check/check_right1.png': answer((g, { frame }) => {
    drawBurst(g, frame)
    const shape = star(0, 4, 88, { turn: 12 * Math.sin(frame * 0.6) })
    g.lineJoin = 'round'
    stroke(g, shape, [30, colours.white])
    fill(g, shape, colours.yellow, { rim: 9, rimColour: colours.ink })
  }),
  'style/check/check_right2.png': answer((g, { frame }) => {
    drawBurst(g, frame)
    drawHand(g, 'clapping-hands', 162 + 14 * Math.sin(frame * 1.6))
  }),
  'style/check/check_wrong.png': answer((g, { frame }) => {
    shake(g, frame)
    cross(g, 0, 0, 112, darkRed, progress(frame, 0, 8))
  }),
} satisfies Art
