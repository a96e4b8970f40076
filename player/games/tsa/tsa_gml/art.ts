import { scoreboard } from '../../../../art/boards.ts'
import { colours, eyeBlue, eyeRed, shade } from '../../../../art/colours.ts'
import { doll, type Limb } from '../../../../art/doll.ts'
import { type Art, type Brush, each, image, type Point, sheet } from '../../../../art/drawing.ts'
import { inOneColour } from '../../../../art/figures.ts'
import { disc, fill, polygon, star } from '../../../../art/shapes.ts'
import { click, hit } from '../../../../art/sound.ts'
import { DASH, numberEnds } from './measures.ts'

const size = { scale: 1080 / 768 }

/** Height of a strip of the course, in design pixels. */
const STRIP = 76.8
/** Size of a car's picture, in design pixels. */
const CAR = { width: 134, height: 73 }

/** For the hen's wings and tail. It's nearly grey, so both eyes see it alike, on any ground. */
const down = shade(colours.grey, 0.65)
const thick = { rim: 7, outline: 7 }

const foot = (x: number, lift: number): Limb[] => [
  [colours.orange, 13, [x, 262], [x, 304 - lift]],
  [colours.orange, 13, [x - 13, 306 - lift], [x + 13, 306 - lift]],
]

const comb = (x: number, y: number): Limb[] => [
  [colours.red, 25, [x - 19, y + 8]],
  [colours.red, 30, [x, y]],
  [colours.red, 25, [x + 19, y + 8]],
]

function drawFromBehind(g: Brush, t: number) {
  const swing = Math.sin(2 * Math.PI * t)
  const y = -6 * Math.abs(swing)
  doll(
    g,
    [
      ...foot(84, 26 * Math.max(0, swing)),
      ...foot(146, 26 * Math.max(0, -swing)),
      comb(115, y + 31),
      [
        [colours.white, 92, [115, y + 88]],
        [colours.white, 146, [115, y + 180], [115, y + 196]],
      ],
      [down, 32, [38, y + 168], [36 - 8 * swing, y + 214]],
      [down, 32, [192, y + 168], [194 - 8 * swing, y + 214]],
      [
        [down, 26, [92, y + 232], [86, y + 200]],
        [down, 26, [138, y + 232], [144, y + 200]],
        [down, 30, [115, y + 238], [115, y + 190]],
      ],
    ],
    thick,
  )
}

/** The hen on its way to the right, in the middle of a frame 244 wide. */
function drawFromBeside(g: Brush, t: number, { dizzy = false } = {}) {
  const swing = Math.sin(2 * Math.PI * t)
  const y = -6 * Math.abs(swing)
  doll(
    g,
    [
      ...foot(108 + 22 * swing, 12 * Math.max(0, swing)),
      ...foot(138 - 22 * swing, 12 * Math.max(0, -swing)),
      comb(152, y + 32),
      [colours.orange, 22, [190, y + 94], [214, y + 98]],
      [
        [colours.white, 38, [42, y + 156], [80, y + 200]],
        [colours.white, 134, [112, y + 190], [126, y + 194]],
        [colours.white, 92, [152, y + 88], [142, y + 140]],
      ],
      [down, 42, [84, y + 190], [120, y + 208]],
    ],
    thick,
  )
  if (!dizzy) return fill(g, disc(172, y + 78, 9), colours.ink, { flat: true })
  g.strokeStyle = colours.ink
  g.lineWidth = 7
  g.lineCap = 'round'
  for (const side of [-1, 1]) {
    g.beginPath()
    g.moveTo(160, 78 - 11 * side)
    g.lineTo(182, 78 + 11 * side)
    g.stroke()
  }
}

const mirrored = (g: Brush, width: number) => {
  g.translate(width, 0)
  g.scale(-1, 1)
}

/** The hen, thrown on its back, with stars around its head. */
function drawTumbled(g: Brush) {
  g.save()
  g.translate(160, 190)
  g.rotate(1.25)
  g.scale(0.86, 0.86)
  g.translate(-122, -170)
  drawFromBeside(g, 0.15, { dizzy: true })
  g.restore()
  for (const [x, y] of [
    [196, 70],
    [250, 52],
    [298, 92],
  ]) {
    fill(g, star(x, y, 25), colours.yellow, { flat: true, rim: 6, rimColour: colours.ink })
  }
}

/** Both cars drive to the right. They differ in shape, too: a small one with a long bonnet, and a high van. */
const bodies: Record<'yellow' | 'green', { body: Point[]; windows: Point[][] }> = {
  yellow: {
    body: [
      [9, 34],
      [19, 12],
      [64, 12],
      [85, 32],
      [119, 36],
      [127, 43],
      [127, 57],
      [7, 57],
    ],
    windows: [
      [
        [19, 31],
        [25, 18],
        [40, 18],
        [40, 31],
      ],
      [
        [47, 31],
        [47, 18],
        [61, 18],
        [75, 31],
      ],
    ],
  },
  green: {
    body: [
      [7, 8],
      [102, 8],
      [118, 32],
      [127, 36],
      [127, 57],
      [7, 57],
    ],
    windows: [
      [
        [16, 16],
        [42, 16],
        [42, 31],
        [16, 31],
      ],
      [
        [49, 16],
        [75, 16],
        [75, 31],
        [49, 31],
      ],
      [
        [82, 16],
        [98, 16],
        [107, 31],
        [82, 31],
      ],
    ],
  },
}

function drawCar(g: Brush, kind: keyof typeof bodies) {
  const { body, windows } = bodies[kind]
  const shape = polygon(body)
  const wheels = [34, 100].map(x => disc(x, 57, 10))
  g.lineJoin = 'round'
  for (const [width, colour] of [
    [11, colours.white],
    [6, colours.ink],
  ] as const) {
    g.lineWidth = width
    g.strokeStyle = colour
    for (const part of [shape, ...wheels]) g.stroke(part)
  }
  fill(g, shape, colours[kind])
  for (const window of windows) fill(g, polygon(window), colours.ink, { flat: true })
  for (const wheel of wheels) fill(g, wheel, colours.ink, { flat: true })
  for (const x of [34, 100]) fill(g, disc(x, 57, 4), colours.white, { flat: true })
}

/** A car in the colour of one eye alone: the road shows through its windows and around its wheels. */
function drawCarFor(g: Brush, kind: keyof typeof bodies) {
  const { body, windows } = bodies[kind]
  const paint = (g: Brush) => {
    g.lineJoin = 'round'
    g.lineWidth = 5
    g.stroke(polygon(body))
    g.fill(polygon(body))
    g.globalCompositeOperation = 'destination-out'
    for (const window of windows) g.fill(polygon(window))
    for (const x of [34, 100]) g.fill(disc(x, 57, 13))
    g.globalCompositeOperation = 'source-over'
    for (const x of [34, 100]) g.fill(disc(x, 57, 9))
  }
  inOneColour(g, kind === 'yellow' ? eyeRed : eyeBlue, paint)
}

function cars() {
  const art: Art = {}
  for (const kind of ['yellow', 'green'] as const) {
    for (const [look, draw] of [
      ['', drawCar],
      ['_pzg', drawCar],
      ['_hl', drawCarFor],
    ] as const) {
      const { width, height } = CAR
      art[`tsa_gml/tsa_gml_car_${kind}${look}_l.png`] = image(width, height, g => draw(g, kind), size)
      const back = (g: Brush) => {
        mirrored(g, width)
        draw(g, kind)
      }
      art[`tsa_gml/tsa_gml_car_${kind}${look}_r.png`] = image(width, height, back, size)
    }
  }
  return art
}

function drawBush(g: Brush, leaves: string, berries: string) {
  const clumps: Limb[] = [
    [leaves, 34, [23, 40], [66, 40]],
    [leaves, 30, [31, 25]],
    [leaves, 33, [55, 22]],
  ]
  doll(g, [clumps], { rim: 2.5, outline: 2.5 })
  for (const [x, y] of [
    [28, 24],
    [44, 40],
    [59, 20],
    [68, 42],
    [20, 45],
  ]) {
    fill(g, disc(x, y, 3.6), berries, { flat: true })
  }
}

/**
 * Colours of strips and bushes. `hl` is for red/blue glasses: the roads are magenta, and all else is grey or dark.
 * `pzg` is for screens on which each eye has a half, and for bushes over the pattern.
 */
const grounds = {
  hl: { road: '#ff00ff', verge: '#4b4b55', kerb: colours.ink, leaves: '#b4b4bf', berries: '#4b4b55' },
  pzg: { road: '#454b5c', verge: '#67b755', kerb: '#fff6df', leaves: colours.green, berries: colours.pink },
}

const ROAD = 683

/** Kind 0 is a verge, kind 1 a lane below a verge, kind 2 a lane below another lane, with dashes at its upper edge. */
function drawStrip(g: Brush, kind: number, { road, verge, kerb }: typeof grounds.hl) {
  g.fillStyle = kind ? road : verge
  g.fillRect(0, 0, ROAD, STRIP)
  g.fillStyle = kerb
  const dash = ROAD * DASH
  if (kind < 2) g.fillRect(0, 0, ROAD, 3)
  else for (let k = 1; k < 15; k += 2) g.fillRect(k * dash, 0, dash, 3)
}

function strips() {
  const art: Art = {}
  for (const look of ['hl', 'pzg'] as const) {
    for (const kind of [0, 1, 2]) {
      art[`tsa_gml/tsa_gml_road_${kind}_${look}.png`] = image(ROAD, STRIP, g => drawStrip(g, kind, grounds[look]), size)
    }
  }
  return art
}

const { hl, pzg } = grounds

export default {
  'tsa_gml/tsa_gml_advance.png': sheet(230, 324, (g, { frame, frames }) => drawFromBehind(g, frame / frames)),
  'tsa_gml/tsa_gml_right.png': sheet(244, 324, (g, { frame, frames }) => drawFromBeside(g, frame / frames)),
  'tsa_gml/tsa_gml_left.png': sheet(244, 324, (g, { frame, frames }) => {
    mirrored(g, 244)
    drawFromBeside(g, frame / frames)
  }),
  'tsa_gml/tsa_gml_tumble_r.png': image(324, 324, drawTumbled, { scale: 1 / 2 }),
  'tsa_gml/tsa_gml_tumble_l.png': image(
    324,
    324,
    g => {
      mirrored(g, 324)
      drawTumbled(g)
    },
    { scale: 1 / 2 },
  ),
  'tsa_gml/tsa_gml_scoreboard.png': scoreboard({ width: 590, height: 63, ...size }, [
    { icon: 'bar-chart', right: numberEnds.level },
    { icon: 'red-heart', right: numberEnds.lives },
    { icon: 'triangular-flag', right: numberEnds.steps },
    { icon: 'star', right: numberEnds.score },
  ]),
  ...cars(),
  ...each([['', pzg] as const, ['_pzg', pzg] as const, ['_hl', hl] as const], ([look, { leaves, berries }]) => [
    `tsa_gml/tsa_gml_grass${look}.png`,
    image(89, 64, g => drawBush(g, leaves, berries), size),
  ]),
  ...strips(),
  'tsa_gml/tsa_gml_walk.mp3': click(-7),
  'tsa_gml/tsa_gml_fail.mp3': hit(),
} satisfies Art
