import { colours, eyeBlue, eyeRed } from '../../../../art/colours.ts'
import { type Art, type Brush, image, type Moment, type Point, sheet } from '../../../../art/drawing.ts'
import { emoji, inOneColour } from '../../../../art/figures.ts'
import { progress, slowDown, swing } from '../../../../art/motion.ts'
import { hills, sky } from '../../../../art/scenes.ts'
import { disc, fill, polygon, star } from '../../../../art/shapes.ts'
import { hit, sound, sparkle, voice, wrong } from '../../../../art/sound.ts'
import { rimmed } from '../pictures.art.ts'
import { block, cells, wall } from './measures.ts'

/** The wall's picture is 872 pixels high, and all others but the background have its scale. */
const scale = 872 / wall.height

/** A slope up to near the top edge, since the penguin comes down it. */
function snow(g: Brush) {
  sky(g, 1300, 540, ['#b9dcf2', '#eef8ff'])
  for (const [k, colour] of ['#d3e0ea', '#e2ebf2', '#eef4f8', '#f8fbfd'].entries()) {
    hills(g, 1300, 540, 84 + 26 * k * (k + 1), colour, { swell: 8 + 3 * k, seed: k + 2 })
  }
  for (const [name, x, foot, size] of [
    ['evergreen-tree', 250, 128, 64],
    ['evergreen-tree', 205, 190, 96],
    ['evergreen-tree', 1075, 140, 70],
    ['evergreen-tree', 1120, 230, 110],
    ['evergreen-tree', 90, 300, 130],
    ['evergreen-tree', 1230, 350, 140],
    ['snowman', 235, 480, 110],
    ['rock', 1090, 500, 80],
    ['rock', 40, 500, 110],
  ] as const)
    emoji(g, name, x, foot - size / 2, size)
}

const hexagon = (x: number, y: number, width: number, height: number) =>
  polygon(
    [
      [-0.25, -0.5],
      [0.25, -0.5],
      [0.5, 0],
      [0.25, 0.5],
      [-0.25, 0.5],
      [-0.5, 0],
    ].map(([across, down]): Point => [x + across * width, y + down * height]),
  )

/** Black behind the blocks: the two eyes' images add up only on black. */
function drawWall(g: Brush) {
  for (const [grow, colour] of [
    [52, '#e8f0f6'],
    [44, '#7f8b96'],
    [36, '#000000'],
  ] as const) {
    for (const { x, y } of cells)
      fill(g, hexagon(x, y, block.width + grow, block.height + grow), colour, { flat: true })
  }
  g.strokeStyle = '#2a2e33'
  g.lineWidth = 3
  for (const { x, y } of cells) g.stroke(hexagon(x, y, block.width + 26, block.height + 24))
}

/** A block of ice with cut edges. */
function ice(g: Brush) {
  const { width, height } = block
  const [x, y] = [width / 2, height / 2]
  fill(g, hexagon(x, y, width, height), '#8fc4e8', { flat: true })
  fill(g, hexagon(x, y, width - 26, height - 22), '#e4f5ff', { flat: true })
  fill(g, star(x, y, 20, { points: 6, inner: 0.35 }), '#6aa6d0', { flat: true })
}

const iceFor = (colour: string) =>
  image(block.width, block.height, g => inOneColour(g, colour, ice, { detail: 0.6 }), { scale })

/** Splinters fly out. */
function burst(g: Brush, { frame, frames }: Moment) {
  const far = 20 + 70 * slowDown(frame / frames)
  for (let k = 0; k < 9; k++) {
    const angle = (k * 2 * Math.PI) / 9
    const [x, y] = [125 + far * Math.cos(angle), 125 + far * Math.sin(angle)]
    fill(g, star(x, y, 24 - 2 * frame, { points: 3, inner: 0.5, turn: 40 * k + 30 * frame }), '#d6efff', { rim: 2 })
  }
}

/** A hammer, and a ring that it strikes. The game lays the ring under the pointer. */
function hammer(g: Brush, { frame }: Moment) {
  const strike = frame < 5 ? progress(frame, 0, 4) : 1 - progress(frame, 5, 9)
  const [x, y] = [50, 186]
  for (const [width, colour] of [
    [6, '#000000'],
    [3, '#ffffff'],
  ] as const) {
    g.strokeStyle = colour
    g.lineWidth = width
    g.stroke(disc(x, y, 9))
  }
  g.translate(172, 130)
  g.rotate((-62 * strike * Math.PI) / 180)
  rimmed(g, on => emoji(on, 'hammer', -50, -60, 150), 2)
}

const penguin = (g: Brush, { lift = 0, turn = 0, flip = false }) =>
  rimmed(g, on => emoji(on, 'penguin', 80, 100 - lift, 150, { turn, flip }))

function happy(g: Brush, { frame, frames }: Moment) {
  const share = frame / (frames - 1)
  penguin(g, { lift: 20 * Math.abs(Math.sin(share * 4 * Math.PI)), turn: 8 * Math.sin(share * 4 * Math.PI) })
  for (const [k, x] of [16, 144, 30, 130].entries()) {
    const size = 13 * swing((share * 2 + k / 4) % 1)
    if (size > 1) fill(g, star(x, 30 + 26 * (k % 3), size), colours.yellow, { rim: 2 })
  }
}

export default {
  'lt_zjqe/lt_zjqe_bg.png': image(1300, 540, snow, { fewColours: true }),
  'lt_zjqe/lt_zjqe_gap.png': image(wall.width, wall.height, drawWall, { scale }),
  'lt_zjqe/lt_zjqe_ice.png': image(block.width, block.height, ice, { scale }),
  'lt_zjqe/lt_zjqe_ice_red.png': iceFor(eyeRed),
  'lt_zjqe/lt_zjqe_ice_blue.png': iceFor(eyeBlue),
  'lt_zjqe/lt_zjqe_flip.png': sheet(250, 250, burst),
  'lt_zjqe/lt_zjqe_hammer.png': sheet(200, 200, hammer),
  'lt_zjqe/lt_zjqe_standing.png': sheet(160, 180, (g, { frame, frames }) =>
    penguin(g, { turn: 3 * Math.sin((2 * Math.PI * frame) / frames) }),
  ),
  'lt_zjqe/lt_zjqe_walking.png': sheet(160, 180, (g, { frame, frames }) => {
    const step = Math.sin((2 * Math.PI * frame) / frames)
    penguin(g, { turn: 9 * step, lift: 6 * Math.abs(step) })
  }),
  'lt_zjqe/lt_zjqe_happy.png': sheet(160, 180, happy),
  'lt_zjqe/lt_zjqe_right.mp3': hit(5),
  'lt_zjqe/lt_zjqe_wrong.mp3': wrong(3),
  'lt_zjqe/lt_zjqe_bling.mp3': sparkle(2),
  'lt_zjqe/lt_zjqe_walk.mp3': sound([voice('marimba', 'C4:2 E4:2', { beat: 0.1, volume: 0.6 })]),
} satisfies Art
