import { scoreboard } from '../../../../art/boards.ts'
import { colours, shade } from '../../../../art/colours.ts'
import { type Art, type Brush, each, image, sheet } from '../../../../art/drawing.ts'
import { emoji, inOneColour } from '../../../../art/figures.ts'
import { stroke } from '../../../../art/lines.ts'
import { progress, slowDown, swing } from '../../../../art/motion.ts'
import { hills, sky, WIDEST } from '../../../../art/scenes.ts'
import { disc, fill, star } from '../../../../art/shapes.ts'
import { coin, drop } from '../../../../art/sound.ts'
import { sticker } from '../../../../art/sticker.ts'
import { onBlack } from '../../../stage/glasses.ts'
import { numberEnds } from '../../shared/scoreboard.ts'

/** Pixels of a file for a design pixel. Stars need the background's number, since the game scales both alike. */
const size = { scale: 1080 / 768 }

/** Black where stars fall and the crab walks: they may be for one eye only. Wide screens show fish to both sides. */
function drawNight(g: Brush) {
  g.fillStyle = '#000000'
  g.fillRect(0, 0, WIDEST, 768)
  for (const side of [-1, 1]) {
    const at = (aside: number) => WIDEST / 2 + side * aside
    const water = g.createRadialGradient(at(WIDEST / 2), 200, 60, at(WIDEST / 2), 200, 385)
    water.addColorStop(0, '#2b6f9c')
    water.addColorStop(1, '#000000')
    g.fillStyle = water
    g.fillRect(side < 0 ? 0 : at(527), 0, WIDEST / 2 - 527, 590)
    const fish = ['tropical-fish', 'blowfish', 'fish']
    for (const [k, name] of fish.entries()) {
      emoji(g, name, at(614 + 112 * k), 240 - 50 * side + 80 * k, 62, { flip: side < 0 })
    }
  }
}

/** For screens on which each eye has a half: there things needn't stand on black. */
function drawDay(g: Brush) {
  sky(g, WIDEST, 768, ['#3fb9ea', '#125a9f'])
  hills(g, WIDEST, 768, 690, '#e0c27d', { swell: 14 })
  const shells = ['spiral-shell', 'herb', 'coral']
  for (let k = 0; k < 9; k++) emoji(g, shells[k % 3], 120 + 198 * k, 738 - 10 * (k % 2), 40)
}

interface Stance {
  /** How far the body has sunk, 0 to 1. */
  breath?: number
  /** Where the crab is in its stride, 0 to 1. */
  stride?: number
  /** How far the claws are open and raised, 0 to 1. */
  open?: number
}

/**
 * A crab that looks to the left, in a frame of 240 × 240. Its claws must be where it catches: in the upper half, up to
 * 75 from the middle line.
 */
function drawCrab(g: Brush, colour: string, { breath = 0, stride = 0, open = 0.6 }: Stance) {
  const rim = { rim: 4, rimColour: shade(colour, -0.75) }
  const low = 6 * breath - 5 * Math.abs(Math.sin(2 * Math.PI * stride))
  g.lineCap = g.lineJoin = 'round'
  const limb = (path: string, width: number) => stroke(g, path, [width + 8, rim.rimColour], [width, colour])
  for (const side of [-1, 1]) {
    for (let k = 0; k < 3; k++) {
      const swing = 9 * Math.sin(2 * Math.PI * (stride + k / 3 + (side < 0 ? 0 : 0.5)))
      const foot = 120 + side * (94 - 24 * k) + swing
      limb(`M${120 + side * 42} ${178 + low}Q${120 + side * (92 - 18 * k)} ${186 + low} ${foot} 230`, 13)
    }
    const [x, y] = [120 + side * 42, 60 - 14 * open + low]
    limb(`M${120 + side * 50} ${160 + low}Q${120 + side * 86} ${130 + low} ${x + side * 14} ${y + 24}`, 15)
    fill(g, claw(x, y, side < 0 ? 34 : 30, 0.2 + 0.55 * open, -0.28 * side), colour, rim)
  }
  for (const x of [98, 138]) {
    limb(`M${x} ${150 + low}V${118 + low}`, 10)
    fill(g, disc(x, 112 + low, 15), colours.white, rim)
    fill(g, disc(x - 5, 112 + low, 7), '#000000', { flat: true })
  }
  const body = disc(0, 0, 50)
  g.save()
  g.translate(120, 174 + low)
  g.scale(1.3, 0.86)
  fill(g, body, colour, rim)
  g.restore()
  g.strokeStyle = rim.rimColour
  g.lineWidth = 5
  g.beginPath()
  g.arc(112, 172 + low, 20, 0.5, 2.6)
  g.stroke()
}

/** A disc with a wedge cut out above. */
const claw = (x: number, y: number, radius: number, wedge: number, turn: number) => {
  const path = disc(x, y, 0)
  path.moveTo(x, y + radius * 0.2)
  path.arc(x, y, radius, -Math.PI / 2 + turn + wedge, -Math.PI / 2 + turn - wedge + 2 * Math.PI)
  path.closePath()
  return path
}

/** By the end of the file's name: the colour of a crab that only one eye may see through red/blue glasses. */
const crabs = { '': undefined, 1: onBlack.left, 0: onBlack.right }

const crab = (eye: string | undefined, stance: (share: number, frame: number) => Stance) =>
  sheet(240, 240, (g, { frame, frames }) => {
    const paint = (on: Brush) => drawCrab(on, '#ffa3c4', stance(frame / frames, frame))
    if (!eye) return paint(g)
    // Black beneath the crab hides the stars behind it, where its own colour is transparent.
    inOneColour(g, '#000000', paint)
    inOneColour(g, eye, paint, { detail: 0.85 })
  })

const sparks = sheet(240, 240, (g, { frame, frames }) => {
  const t = frame / frames
  const far = slowDown(t)
  for (let k = 0; k < 9; k++) {
    const angle = (2 * Math.PI * k) / 9
    const reach = 22 + 82 * far * (k % 2 ? 1 : 0.65)
    const spark = star(120 + reach * Math.cos(angle), 120 + reach * Math.sin(angle), 15 * (1 - t) + 2, {
      points: 4,
      inner: 0.35,
      turn: 90 * t,
    })
    fill(g, spark, colours.white, { rim: 2, rimColour: colours.ink, flat: true })
  }
})

const drawStar = (g: Brush) => emoji(g, 'star', 32, 32, 64)

const [level, rest, lives, score] = numberEnds

export default {
  'tsb_pxzhx/tsb_pxzhx_bg.png': image(WIDEST, 768, drawNight, { ...size, fewColours: true }),
  'tsb_pxzhx/3d/tsb_pxzhx_bg.png': image(WIDEST, 768, drawDay, { ...size, fewColours: true }),
  'tsb_pxzhx/tsb_pxzhx_panel.png': scoreboard({ width: 616, height: 71, ...size }, [
    { icon: 'bar-chart', right: level },
    { icon: 'glowing-star', right: rest },
    { icon: 'red-heart', right: lives },
    { icon: 'trophy', right: score },
  ]),
  'tsb_pxzhx/tsb_pxzhx_bling.png': sparks,
  'tsb_pxzhx/3d/tsb_pxzhx_bling.png': sparks,

  ...each(Object.entries(crabs), ([name, eye]) => [
    `tsb_pxzhx/tsb_pxzhx_stand${name}.png`,
    crab(eye, share => ({ breath: swing(share), open: 0.5 + 0.3 * swing(share) })),
  ]),
  ...each(Object.entries(crabs), ([name, eye]) => [
    `tsb_pxzhx/tsb_pxzhx_walk${name}.png`,
    crab(eye, share => ({ stride: 2 * share })),
  ]),
  // The game leaves out the first six frames.
  ...each(Object.entries(crabs), ([name, eye]) => [
    `tsb_pxzhx/tsb_pxzhx_clip${name}.png`,
    crab(eye, (_, frame) => ({ open: 1 - progress(frame, 6, 9) + 0.6 * progress(frame, 13, 19) })),
  ]),

  'tsb_pxzhx/tsb_pxzhx_star1.png': image(64, 64, g => inOneColour(g, onBlack.left, drawStar, { detail: 0.25 }), size),
  'tsb_pxzhx/tsb_pxzhx_star0.png': image(64, 64, g => inOneColour(g, onBlack.right, drawStar, { detail: 0.25 }), size),
  'tsb_pxzhx/3d/tsb_pxzhx_star.png': image(64, 64, g => sticker(g, 'star', 32, 32, 64), size),

  'tsb_pxzhx/tsb_pxzhx_right.mp3': coin(3),
  'tsb_pxzhx/tsb_pxzhx_wrong.mp3': drop(-2),
} satisfies Art
