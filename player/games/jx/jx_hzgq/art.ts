import { scoreboard } from '../../../../art/boards.ts'
import { colours, shade } from '../../../../art/colours.ts'
import { doll, type Limb } from '../../../../art/doll.ts'
import { type Art, type Brush, each, image, type Point, sheet } from '../../../../art/drawing.ts'
import { emoji } from '../../../../art/figures.ts'
import { progress, slowDown, swing } from '../../../../art/motion.ts'
import { box, fill, star } from '../../../../art/shapes.ts'
import { drop, right, sound, sparkle, voice } from '../../../../art/sound.ts'
import { sticker } from '../../../../art/sticker.ts'
import { numberEnds } from '../../shared/scoreboard.ts'

const size = { scale: 1080 / 768 }

const fur = colours.brown
const skin = '#f3cf9f'

interface Stance {
  /** How much higher the body is than in a standing monkey. */
  up?: number
  tilt?: number
  /** How the tail swings, -1 to 1. */
  tail?: number
  /** Where the hands are, from the shoulders. */
  hands: [far: Point, near: Point]
  /** Where the feet are, from the hips. */
  feet: [far: Point, near: Point]
}

/** The monkey looks at us and walks to the right. Its soles are about 242 below the upper edge. */
function drawMonkey(g: Brush, { up = 0, tilt = 0, tail = 0, hands, feet }: Stance) {
  const [x, y] = [154, -up]
  const limb = (colour: string, from: Point, [dx, dy]: Point, bend: number): Limb => {
    const end: Point = [from[0] + dx, from[1] + dy]
    return [colour, 19, from, [(from[0] + end[0]) / 2 + bend, (from[1] + end[1]) / 2], end]
  }
  const paw = (from: Point, [dx, dy]: Point): Limb => [skin, 21, [from[0] + dx, from[1] + dy]]
  const shoulders: Point[] = [
    [x + 16, y + 134],
    [x - 18, y + 134],
  ]
  const hips: Point[] = [
    [x + 11, y + 188],
    [x - 12, y + 188],
  ]
  const curl = Array.from({ length: 20 }, (_, k): Point => {
    const angle = 1.4 + k * 0.24
    const far = 40 - k * 0.9
    return [x - 66 - far * Math.cos(angle + 0.16 * tail) * 0.8, y + 158 + far * Math.sin(angle + 0.16 * tail)]
  })
  const dark = shade(fur, -0.25)
  g.translate(x, 190)
  g.rotate((tilt * Math.PI) / 180)
  g.translate(-x, -190)
  doll(g, [
    [fur, 11, [x - 10, y + 186], ...curl],
    limb(dark, shoulders[0], hands[0], 6),
    paw(shoulders[0], hands[0]),
    limb(dark, hips[0], feet[0], 7),
    paw(hips[0], feet[0]),
    [fur, 60, [x, y + 145], [x, y + 172]],
    limb(fur, hips[1], feet[1], 7),
    paw(hips[1], feet[1]),
    [fur, 90, [x, y + 70]],
    [skin, 32, [x - 46, y + 72]],
    [skin, 32, [x + 46, y + 72]],
  ])
  fill(g, box(x - 19, y + 130, 38, 56, 19), skin, { flat: true })
  emoji(g, 'monkey-face', x, y + 67, 124)
  doll(g, [limb(fur, shoulders[1], hands[1], -6), paw(shoulders[1], hands[1])], { outline: 0 })
}

const resting: Stance = {
  hands: [
    [16, 36],
    [-16, 36],
  ],
  feet: [
    [4, 42],
    [-4, 42],
  ],
}

function stand(g: Brush, t: number) {
  const sink = 3 * swing(t)
  const feet = resting.feet.map(([x, y]): Point => [x, y - sink]) as Stance['feet']
  drawMonkey(g, { ...resting, up: -sink, tail: Math.sin(2 * Math.PI * t), feet })
}

function walk(g: Brush, t: number) {
  const step = (phase: number): Point => {
    const angle = 2 * Math.PI * (t + phase)
    return [26 * Math.cos(angle), 42 - 16 * Math.max(0, -Math.sin(angle))]
  }
  const arm = (phase: number): Point => [24 * Math.cos(2 * Math.PI * (t + phase)), 34]
  drawMonkey(g, {
    tilt: 4,
    tail: Math.sin(4 * Math.PI * t),
    hands: [arm(0.5), arm(0)],
    feet: [step(0), step(0.5)],
  })
}

function dance(g: Brush, t: number) {
  const beat = Math.sin(4 * Math.PI * t)
  const jump = 9 * Math.abs(beat)
  drawMonkey(g, {
    up: jump,
    tilt: 4 * beat,
    tail: beat,
    hands: [
      [44, -34 - 14 * beat],
      [-44, -34 + 14 * beat],
    ],
    feet: [
      [14, 42],
      [-14, 42],
    ],
  })
}

function fall(g: Brush, t: number) {
  const wave = 12 * Math.sin(6 * Math.PI * t)
  drawMonkey(g, {
    tilt: -24 * t,
    tail: 1,
    hands: [
      [40, -28 + wave],
      [-40, -28 - wave],
    ],
    feet: [
      [24, 30 - wave],
      [-24, 30 + wave],
    ],
  })
}

const pillars = [
  { width: 170, stone: '#c98a4b', top: colours.lime },
  { width: 155, stone: '#e0b264', top: colours.orange },
  { width: 140, stone: '#8f9bb8', top: colours.green },
  { width: 125, stone: '#b07bd0', top: colours.pink },
  { width: 112, stone: '#6fb3d9', top: colours.white },
]
const PILLAR = 420

/** A star marks the pillar's middle: a board that ends there earns extra points. */
function drawPillar(g: Brush, { width, stone, top }: (typeof pillars)[number]) {
  const outline = box(4, 4, width - 8, PILLAR + 40, 18)
  fill(g, outline, colours.white, { flat: true, rim: 4, rimColour: colours.white })
  fill(g, box(14, 20, width - 28, PILLAR + 40, 8), stone, { flat: true, rim: 4, rimColour: colours.ink })
  g.strokeStyle = shade(stone, -0.3)
  g.lineWidth = 5
  g.lineCap = 'round'
  for (let row = 0; row < 6; row++) {
    const y = 130 + row * 52
    const joint = width * (row % 2 ? 0.36 : 0.64)
    g.beginPath()
    g.moveTo(22, y)
    g.lineTo(width - 22, y)
    g.moveTo(joint, y + 10)
    g.lineTo(joint, y + 42)
    g.stroke()
  }
  fill(g, box(8, 8, width - 16, 34, 14), top, { rim: 4, rimColour: colours.ink })
  fill(g, star(width / 2, 80, 25), colours.yellow, { rim: 4, rimColour: colours.ink })
}

const END = 18
const THICK = 30

/** A plank looks the same all along, since its middle is stretched. */
function drawPlank(g: Brush, x: number, width: number) {
  fill(g, box(x, 1, width, THICK - 2, 9), colours.white, { flat: true })
  fill(g, box(x + 3, 4, width - 6, THICK - 8, 7), colours.ink, { flat: true })
  fill(g, box(x + 6, 7, width - 12, THICK - 14, 4), colours.yellow)
}

function drawStars(g: Brush, t: number) {
  for (let k = 0; k < 9; k++) {
    const angle = Math.PI * (1.08 + k * 0.105)
    const far = slowDown(t) * (k % 2 ? 1 : 0.7)
    const [x, y] = [170 + 145 * far * Math.cos(angle), 160 + 135 * far * Math.sin(angle)]
    const radius = 21 * (1 - progress(t, 0.5, 1)) + 1
    fill(g, star(x, y, radius, { turn: 90 * t }), colours.yellow, { flat: true, rim: 3, rimColour: colours.ink })
  }
}

/** The bananas grow, then shrink away. */
function drawReward(g: Brush, t: number) {
  const left = 1 - progress(t, 0.4, 1)
  sticker(g, 'banana', 100, 110 - 25 * t, (150 + 40 * swing(Math.min(t * 2, 1))) * left + 1, { turn: 360 * t * t })
}

const [level, crossings, lives, score] = numberEnds

export default {
  'jx_hzgq/jx_hzgq_panel.png': scoreboard({ width: 616, height: 71, ...size }, [
    { icon: 'bar-chart', right: level },
    { icon: 'triangular-flag', right: crossings },
    { icon: 'red-heart', right: lives },
    { icon: 'star', right: score },
  ]),
  ...each(pillars, (pillar, k) => [
    `jx_hzgq/jx_hzgq_lv${k + 1}.png`,
    image(pillar.width, PILLAR, g => drawPillar(g, pillar), size),
  ]),
  'jx_hzgq/jx_hzgq_board_l.png': image(END, THICK, g => drawPlank(g, 0, 3 * END), size),
  'jx_hzgq/jx_hzgq_board_mid.png': image(END, THICK, g => drawPlank(g, -END, 3 * END), size),
  'jx_hzgq/jx_hzgq_board_r.png': image(END, THICK, g => drawPlank(g, -2 * END, 3 * END), size),
  'jx_hzgq/jx_hzgq_stand.png': sheet(240, 270, (g, { frame, frames }) => stand(g, frame / frames)),
  'jx_hzgq/jx_hzgq_walk.png': sheet(240, 270, (g, { frame, frames }) => walk(g, frame / frames)),
  'jx_hzgq/jx_hzgq_dance.png': sheet(240, 270, (g, { frame, frames }) => dance(g, frame / frames)),
  'jx_hzgq/jx_hzgq_fall.png': sheet(240, 270, (g, { frame, frames }) => fall(g, frame / (frames - 1))),
  'jx_hzgq/jx_hzgq_award.png': sheet(200, 200, (g, { frame, frames }) => drawReward(g, frame / frames)),
  'jx_hzgq/jx_hzgq_bling.png': sheet(340, 180, (g, { frame, frames }) => drawStars(g, frame / frames)),
  'jx_hzgq/jx_hzgq_fall.mp3': drop(),
  'jx_hzgq/jx_hzgq_success.mp3': sound([voice('marimba', 'C5 E5 G5 C6:2 G5 C6:4'), voice('bell', '-:3 C6:2 - E6:4')]),
  'jx_hzgq/jx_hzgq_right.mp3': right(2),
  'jx_hzgq/jx_hzgq_bling.mp3': sparkle(),
} satisfies Art
