import { button, panel } from '../../../../art/boards.ts'
import { colours, eyeBlue, eyeRed, shade } from '../../../../art/colours.ts'
import { doll, type Limb } from '../../../../art/doll.ts'
import {
  type Art,
  type Brush,
  each,
  image,
  type Moment,
  type Paint,
  type Point,
  sheet,
} from '../../../../art/drawing.ts'
import { emoji, inOneColour } from '../../../../art/figures.ts'
import { slowDown, swing } from '../../../../art/motion.ts'
import { dice, WIDEST } from '../../../../art/scenes.ts'
import { arrow, box, disc, fill, polygon, star } from '../../../../art/shapes.ts'
import { right, sound, voice } from '../../../../art/sound.ts'
import { farBank, landing, nearBank } from './measures.ts'

const HEIGHT = 768

/** Grey, so that both eyes see the same through red/blue glasses. What stands on it is brighter. */
const land = { top: '#4a4a4a', side: '#2b2b2b', rim: '#7c7c7c' }

/** An island, a little larger than the place on which the dog can stand. */
function island(g: Brush, x: number, y: number, width: number, height: number) {
  fill(g, box(x - 8, y - 2, width + 16, height + 16, 20), land.side, { flat: true, rim: 2, rimColour: '#3c3c3c' })
  fill(g, box(x - 8, y - 6, width + 16, height + 10, 18), land.top, { flat: true, rim: 2.5, rimColour: land.rim })
}

/** A river by night, black where logs float. */
function river(g: Brush) {
  g.fillStyle = '#000000'
  g.fillRect(0, 0, WIDEST, HEIGHT)
  const roll = dice(7)
  g.strokeStyle = '#2c2c2c'
  g.lineWidth = 3
  g.lineCap = 'round'
  for (let k = 0; k < 70; k++) {
    const [x, y, long] = [k % 2 ? roll(400, 620) : roll(1160, 1400), roll(0, HEIGHT), roll(14, 40)]
    g.beginPath()
    g.moveTo(x, y)
    g.quadraticCurveTo(x + long / 2, y - 7, x + long, y)
    g.stroke()
  }
  shore(g)
  g.save()
  g.translate(WIDEST, 0)
  g.scale(-1, 1)
  shore(g)
  g.restore()
  const { x, y, width, height } = nearBank
  island(g, WIDEST / 2 + x - width / 2, y - height / 2, width, height)
  fill(g, star(WIDEST / 2 - 460, 47, 17), '#d8d8d8', { flat: true })
}

/** The left shore, with reeds. */
function shore(g: Brush) {
  const edge = (y: number) => 400 + 14 * Math.sin(y / 60) + 8 * Math.sin(y / 23)
  const line: Point[] = Array.from({ length: 40 }, (_, k) => [edge(k * 20), k * 20])
  fill(g, polygon([[0, 0], ...line, [0, HEIGHT + 20]]), '#303030', { flat: true, rim: 3, rimColour: '#5a5a5a' })
  const roll = dice(2)
  g.lineCap = 'round'
  for (let k = 0; k < 90; k++) {
    const [x, y] = [roll(0, 376), roll(20, HEIGHT)]
    g.strokeStyle = k % 3 ? '#454545' : '#5a5a5a'
    g.lineWidth = 4
    for (const lean of [-10, 2, 12]) {
      g.beginPath()
      g.moveTo(x, y)
      g.quadraticCurveTo(x, y - 16, x + lean, y - roll(24, 38))
      g.stroke()
    }
  }
}

/** An island with a bone that gleams. */
function farIsland(g: Brush, { frame, frames }: Moment) {
  const scale = 273 / farBank.width
  g.scale(scale, scale)
  const left = landing.x - landing.width / 2 - (farBank.x - farBank.width / 2)
  const top = landing.y - landing.height / 2 - (farBank.y - farBank.height / 2)
  island(g, left, top, landing.width, landing.height)
  const t = frame / frames
  emoji(g, 'bone', 66, 37 - 6 * swing(t), 62, { turn: -8 + 16 * swing(t) })
  for (let k = 0; k < 4; k++) {
    const light = swing(t + k / 4)
    const [x, above] = [
      [18, 22],
      [112, 16],
      [24, 62],
      [110, 56],
    ][k]
    fill(g, star(x, above, 4 + 8 * light, { points: 4, inner: 0.35 }), colours.white, { flat: true })
  }
}

const coat = '#f0c48a'
const ears = '#b0703a'

type Side = 'up' | 'down' | 'left' | 'right'

/** Looks to the right, in a frame of 116 × 116. */
function dogFromBeside(g: Brush, { t = 0, low = 0, stretch = 0 }) {
  const step = 9 * Math.sin(2 * Math.PI * t)
  const y = low - 2 * Math.abs(Math.sin(2 * Math.PI * t))
  const leg = (x: number, swing: number): Limb => [coat, 11, [x, 66 + y], [x + swing, 90]]
  doll(
    g,
    [
      leg(36, -step - stretch),
      leg(72, step + stretch),
      [coat, 8, [28, 58 + y], [14, 46 + y - stretch / 3]],
      [[coat, 30, [42, 62 + y], [70, 60 + y]], leg(44, step - stretch), leg(64, -step + stretch)],
      [
        [coat, 36, [80, 38 + y]],
        [coat, 17, [92, 45 + y], [98, 46 + y]],
      ],
      [ears, 14, [70, 30 + y], [63, 46 + y]],
      [colours.ink, 7, [103, 42 + y]],
    ],
    { rim: 2.5, outline: 3 },
  )
  fill(g, disc(88, 33 + y, 3.4), colours.ink, { flat: true })
}

/** The dog from the front, or from behind with its tail up. */
function dogFromBefore(g: Brush, { t = 0, back = false }) {
  const step = 5 * Math.sin(2 * Math.PI * t)
  const paws: Limb[] = [
    [coat, 13, [46, 68], [45, 88 - Math.max(0, step)]],
    [coat, 13, [70, 68], [71, 88 - Math.max(0, -step)]],
  ]
  const head: (Limb | Limb[])[] = [
    [coat, 42, [55, 38], [61, 38]],
    [ears, 14, [36, 28], [30, 46]],
    [ears, 14, [80, 28], [86, 46]],
  ]
  const trunk: Limb = [coat, 40, [58, 62], [58, 66]]
  doll(g, back ? [...head, [trunk, ...paws], [coat, 9, [58, 62], [62, 44]]] : [[trunk, ...paws], ...head], {
    rim: 2.5,
    outline: 3,
  })
  if (back) return
  for (const x of [49, 67]) fill(g, disc(x, 36, 3.6), colours.ink, { flat: true })
  fill(g, disc(58, 46, 5), colours.ink, { flat: true })
}

const mirrored = (g: Brush, width: number) => {
  g.translate(width, 0)
  g.scale(-1, 1)
}

const walk =
  (side: Side): Paint =>
  (g, { frame, frames }) => {
    const t = frame / frames
    if (side === 'up' || side === 'down') return dogFromBefore(g, { t, back: side === 'up' })
    if (side === 'left') mirrored(g, 116)
    dogFromBeside(g, { t })
  }

const leap =
  (side: Side): Paint =>
  (g, { frame, frames }) => {
    if (side === 'left') mirrored(g, 116)
    const high = Math.sin((Math.PI * frame) / (frames - 1))
    g.translate(0, -8 * high)
    dogFromBeside(g, { stretch: 14 * high })
  }

const squat =
  (side: Side): Paint =>
  g => {
    if (side === 'left') mirrored(g, 116)
    dogFromBeside(g, { low: 11, stretch: -3 })
  }

/** Sheets of the dog: for each eye, and in its own colours. */
function dogs() {
  const art: Art = {}
  for (const [motion, paint] of Object.entries({ walk, jump: leap, squat })) {
    for (const side of motion === 'walk' ? (['up', 'down', 'left', 'right'] as const) : (['left', 'right'] as const)) {
      const draw = paint(side)
      for (const [look, colour] of Object.entries({ red: eyeRed, blue: eyeBlue })) {
        art[`lt_xggh/lt_xggh_${motion}_${look}_${side}.png`] = sheet(116, 116, (g, moment) =>
          inOneColour(g, colour, g => draw(g, moment), { detail: 0.85 }),
        )
      }
      art[`lt_xggh/lt_xggh_${motion}_regular_${side}.png`] = sheet(116, 116, draw)
    }
  }
  return art
}

const LOG = { width: 61, height: 129 }

/** A drifting log. Ripples run along its sides, against the way that it drifts. */
const log =
  (isDown: boolean): Paint =>
  (g, { frame, frames }) => {
    const { width, height } = LOG
    g.lineCap = 'round'
    g.lineWidth = 3
    g.strokeStyle = '#c8d8e4'
    for (let k = 0; k < 4; k++) {
      const along = ((k + frame / frames) / 4) * (height - 16)
      const y = 8 + (isDown ? height - 16 - along : along)
      for (const x of [3, width - 3]) {
        g.beginPath()
        g.moveTo(x, y - 5)
        g.lineTo(x, y + 5)
        g.stroke()
      }
    }
    fill(g, box(9, 3, width - 18, height - 6, 15), '#a8703c', { rim: 2, rimColour: '#e6b070', flat: true })
    g.strokeStyle = '#6e4520'
    for (const [x, from, to] of [
      [20, 30, 62],
      [30, 16, 40],
      [31, 70, 108],
      [41, 46, 84],
      [21, 84, 106],
    ]) {
      g.beginPath()
      g.moveTo(x, from)
      g.lineTo(x, to)
      g.stroke()
    }
  }

const LEAF = { width: 212, height: 112 }

/** A round leaf with a notch and veins. */
function leaf(g: Brush) {
  g.save()
  g.translate(LEAF.width / 2, LEAF.height / 2)
  g.scale(1, 0.5)
  const pad: Point[] = Array.from({ length: 41 }, (_, k) => {
    const angle = -0.55 - (k / 40) * (2 * Math.PI - 0.35)
    return [100 * Math.cos(angle), 100 * Math.sin(angle)]
  })
  fill(g, polygon([[0, 0], ...pad]), '#4f9d55', { rim: 5, rimColour: '#a7e08f', flat: true })
  g.strokeStyle = '#2f6d3a'
  g.lineWidth = 6
  for (let k = 0; k < 7; k++) {
    const angle = -1.2 - k * 0.75
    g.beginPath()
    g.moveTo(22 * Math.cos(angle), 22 * Math.sin(angle))
    g.lineTo(78 * Math.cos(angle), 78 * Math.sin(angle))
    g.stroke()
  }
  g.restore()
}

/** For things on which the dog stands, dimmer than the dog: through red/blue glasses light is added to light. */
const inDimColour =
  (colour: string, paint: Paint): Paint =>
  (g, moment) => {
    g.globalAlpha = 0.8
    inOneColour(g, colour, g => paint(g, moment), { detail: 0.55 })
  }

const looks = [
  ['red', (paint: Paint) => inDimColour(eyeRed, paint)],
  ['blue', (paint: Paint) => inDimColour(eyeBlue, paint)],
  ['regular', (paint: Paint) => paint],
] as const

function splash(g: Brush, { frame, frames }: Moment) {
  const t = (frame + 1) / frames
  g.globalAlpha = Math.min(1, 2.4 - 2 * t)
  g.strokeStyle = g.fillStyle = '#dfe8f0'
  for (const [size, wide] of [
    [30 + 50 * slowDown(t), 7],
    [14 + 40 * slowDown(t), 5],
  ]) {
    g.lineWidth = wide
    g.beginPath()
    g.ellipse(85, 100, size, size * 0.72, 0, 0, 2 * Math.PI)
    g.stroke()
  }
  for (let k = -3; k <= 3; k++) {
    const height = (95 - 14 * Math.abs(k)) * 4 * t * (1 - t)
    g.fill(disc(85 + k * 20 * (0.4 + 0.6 * t), 100 - height, 9 - Math.abs(k)))
  }
}

const bar = (paint: (g: Brush) => void) => image(264, 34, paint)

const key = (turn: number) =>
  sheet(32, 32, (g, { frame }) => {
    button(g, 1, 1, 30, 29, { colour: colours.yellow, pressed: frame === 1 })
    fill(g, arrow(16, frame ? 17 : 14, 9, turn), colours.ink, { flat: true })
  })

export default {
  'lt_xggh/lt_xggh_bg.jpg': image(WIDEST, HEIGHT, river, { scale: 1080 / 768 }),
  'lt_xggh/lt_xggh_bank_regular_r.png': sheet(273, 356, farIsland),
  // The game loads the near bank's picture but never shows it: the bank is part of the background.
  ...each(looks, ([look, tint]) => [
    `lt_xggh/lt_xggh_bank_${look}_l.png`,
    image(110, 74, (g, moment) => tint(g => island(g, 8, 8, 94, 50))(g, moment)),
  ]),
  ...dogs(),
  ...each(looks, ([look, tint]) => [
    `lt_xggh/lt_xggh_wood_${look}_down.png`,
    sheet(LOG.width, LOG.height, tint(log(true))),
  ]),
  ...each(looks, ([look, tint]) => [
    `lt_xggh/lt_xggh_wood_${look}_up.png`,
    sheet(LOG.width, LOG.height, tint(log(false))),
  ]),
  ...each(looks, ([look, tint]) => [`lt_xggh/lt_xggh_lotus_${look}.png`, image(LEAF.width, LEAF.height, tint(leaf))]),
  'lt_xggh/lt_xggh_falling.png': sheet(170, 170, splash),

  'lt_xggh/lt_xggh_progress_bottom.png': bar(g => panel(g, 0, 0, 264, 34, { colour: colours.ink, rim: colours.white })),
  'lt_xggh/lt_xggh_progress_middle.png': bar(g => fill(g, box(5, 5, 254, 24, 10), colours.white, { flat: true })),
  'lt_xggh/lt_xggh_progress_top.png': bar(g => fill(g, box(5, 5, 254, 24, 10), colours.ink, { flat: true })),

  'lt_xggh/lt_xggh_opera_jump.png': sheet(171, 79, (g, { frame }) => {
    button(g, 2, 2, 167, 73, { colour: colours.green, pressed: frame === 1 })
    const y = frame ? 42 : 35
    emoji(g, 'paw-prints', 58, y, 44)
    fill(g, arrow(116, y, 21, 0), colours.white, { flat: true })
  }),
  'lt_xggh/lt_xggh_opera.png': image(240, 240, g => {
    fill(g, disc(120, 120, 116), shade(colours.blue, -0.3), { rim: 4, rimColour: colours.white, flat: true })
  }),
  'lt_xggh/lt_xggh_opera_direct_top.png': key(0),
  'lt_xggh/lt_xggh_opera_direct_left.png': key(270),
  'lt_xggh/lt_xggh_opera_direct_bottom.png': key(180),
  'lt_xggh/lt_xggh_opera_direct_right.png': key(90),

  'lt_xggh/lt_xggh_right.mp3': right(3),
  'lt_xggh/lt_xggh_wrong.mp3': sound([voice('wind', 'G5:3 C5:3', { beat: 0.08 }), voice('drum', 'E3>C2:3')]),
} satisfies Art
