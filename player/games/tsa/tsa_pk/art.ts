import { scoreboard } from '../../../../art/boards.ts'
import { colours, eyeBlue, eyeRed, shade } from '../../../../art/colours.ts'
import { doll, type Limb } from '../../../../art/doll.ts'
import { type Art, type Brush, each, image, type Paint, type Point, sheet } from '../../../../art/drawing.ts'
import { emoji, inOneColour } from '../../../../art/figures.ts'
import { stroke } from '../../../../art/lines.ts'
import { progress, slowDown } from '../../../../art/motion.ts'
import { outlines } from '../../../../art/outlines.ts'
import { dice } from '../../../../art/scenes.ts'
import { arrow, box, disc, fill, polygon, star } from '../../../../art/shapes.ts'
import { coin, hit, sound, voice } from '../../../../art/sound.ts'
import { stamp } from '../../../../art/stamps.ts'
import { sticker } from '../../../../art/sticker.ts'
import { numberEnds } from '../../shared/scoreboard.ts'
import { pictures, way } from './measures.ts'

/** Units of the drawings are pixels of the "@2x" files. */
const size = { scale: 1 / 2 }
const ink = { rim: 5, rimColour: colours.ink }

const mirrored =
  (width: number, paint: Paint): Paint =>
  (g, moment) => {
    g.translate(width, 0)
    g.scale(-1, 1)
    paint(g, moment)
  }

/** The whole zigzag, with a ledge at each turn. Every picture shows a part of it, so that they join without a seam. */
function wayFrom(top: number): Point[] {
  const left = (pictures.road.width - way.length) / 2
  const right = left + way.length
  const points: Point[] = []
  for (let n = -2; n < 4; n++) {
    const y = top + n * way.drop
    const [turn, edge] = n % 2 ? [right, pictures.road.width + 20] : [left, -20]
    points.push([turn, y], [edge, y], [turn, y])
  }
  return points
}

/** Light, with a dark and a light edge: it shows on any pattern. */
function drawWay(g: Brush, top: number) {
  g.lineCap = g.lineJoin = 'round'
  stroke(g, `M${wayFrom(top).join('L')}`, [48, colours.white], [40, colours.ink], [30, colours.white])
}

function drawHill(g: Brush) {
  const { width, height, top } = pictures.hill
  const [begin, , turn] = [wayFrom(top)[6], 0, wayFrom(top)[9]]
  const slope: Point[] = [[0, begin[1]], begin, turn, [width, turn[1]], [width, height], [0, height]]
  fill(g, polygon(slope), '#a9d98a')
  g.save()
  g.clip(polygon(slope))
  const roll = dice(8)
  g.lineCap = 'round'
  for (let k = 0; k < 70; k++) {
    const [x, y] = [roll(150, width - 150), roll(60, height)]
    stroke(g, `M${x} ${y}l-12 -16M${x} ${y}v-22M${x} ${y}l12 -16`, [6, '#8cc56c'])
  }
  g.restore()
  drawWay(g, top)
}

const fur = '#a5662c'
const face = '#f4c58f'

interface Stride {
  feet: [Point, Point]
  hands: [Point, Point]
  /** How far the body is raised. */
  lift?: number
}

/** Where a knee or an elbow is, if each half of the limb is `half` long. */
function joint([x, y]: Point, [toX, toY]: Point, half: number, side: number): Point {
  const far = Math.hypot(toX - x, toY - y)
  const out = (side * Math.sqrt(Math.max(half * half - (far * far) / 4, 0))) / (far || 1)
  return [(x + toX) / 2 + out * (toY - y), (y + toY) / 2 - out * (toX - x)]
}

/** A monkey in a shirt, on its way to the right. Both eyes see all of it. */
function drawRunner(g: Brush, { feet, hands, lift = 0 }: Stride) {
  const [hip, shoulder]: Point[] = [
    [132, 232 - lift],
    [142, 178 - lift],
  ]
  const leg = (foot: Point): Limb[] => [
    [fur, 22, hip, joint(hip, foot, 40, 1), foot],
    [colours.red, 22, [foot[0] - 2, foot[1]], [foot[0] + 16, foot[1] + 1]],
  ]
  const arm = (hand: Point): Limb[] => [
    [fur, 17, shoulder, joint(shoulder, hand, 32, -1), hand],
    [face, 20, hand],
  ]
  doll(
    g,
    [
      arm(hands[1]),
      leg(feet[1]),
      [fur, 13, ...tail.map(([x, y]): Point => [x, y - lift])],
      leg(feet[0]),
      [
        [colours.blue, 50, [135, 214 - lift], [141, 184 - lift]],
        [colours.blue, 40, [134, 226 - lift]],
      ],
      arm(hands[0]),
    ],
    { rim: 5, outline: 5 },
  )
  sticker(g, 'monkey-face', 152, 108 - lift, 124, { inked: true })
}

const tail: Point[] = [
  [118, 236],
  [92, 240],
  [66, 228],
  [50, 206],
  [48, 184],
  [58, 170],
  [72, 172],
]

const GROUND = pictures.runner.soles - 14

/** A foot is on the ground for the first half of a stride, and swings forward in the second. `t` counts strides. */
function footAt(t: number): Point {
  const phase = ((t % 1) + 1) % 1
  if (phase < 0.5) return [182 - 200 * phase, GROUND]
  const angle = 2 * Math.PI * (phase - 0.5)
  return [132 - 50 * Math.cos(angle), GROUND - 42 * Math.sin(angle)]
}

const drawStep: Paint = (g, { frame, frames }) => {
  const t = frame / frames
  const swing = Math.cos(2 * Math.PI * t)
  drawRunner(g, {
    feet: [footAt(t), footAt(t + 0.5)],
    hands: [
      [142 - 52 * swing, 218 - 12 * Math.abs(swing)],
      [142 + 52 * swing, 218 - 12 * Math.abs(swing)],
    ],
    lift: 6 * Math.abs(Math.sin(2 * Math.PI * t)),
  })
}

/** The monkey crouches, then flies with its arms up. */
const drawJump: Paint = (g, { frame }) => {
  const t = slowDown(progress(frame, 1, 9))
  const mix = (from: number, to: number) => from + (to - from) * t
  drawRunner(g, {
    feet: [
      [mix(140, 196), mix(GROUND, 268)],
      [mix(120, 76), mix(GROUND, 286)],
    ],
    hands: [
      [mix(90, 214), mix(210, 142)],
      [mix(180, 66), mix(210, 138)],
    ],
    lift: mix(-16, 4),
  })
}

/** The monkey, thrown on its back, with stars around its head. */
const drawFall: Paint = (g, { frame, frames }) => {
  const t = slowDown(progress(frame, 0, frames - 8))
  g.save()
  g.translate(170, 200 + 62 * t)
  g.rotate((-84 * t * Math.PI) / 180)
  g.translate(-140, -200)
  drawRunner(g, {
    feet: [
      [176, GROUND - 20],
      [120, GROUND - 6],
    ],
    hands: [
      [206, 168],
      [92, 150],
    ],
  })
  g.restore()
  for (let k = 0; k < 4 && t > 0.5; k++) {
    const angle = 4 * t + (Math.PI * k) / 2 + frame / 6
    fill(g, star(76 + 52 * Math.cos(angle), 176 + 20 * Math.sin(angle), 17), colours.yellow, ink)
  }
}

const body: Point[] = [
  [85, 318],
  [195, 318],
  [200, 200],
  [205, 70],
  [105, 70],
  [80, 200],
]

function drawBomb(g: Brush) {
  const { width, height, body } = pictures.bomb
  const [x, y] = [body, height - body]
  g.lineCap = 'round'
  stroke(g, `M${x + 52} ${y - 62}Q${x + 66} ${y - 110} ${width - 42} 52`, [22, colours.white], [10, colours.brown])
  fill(g, disc(x, y, body - 7), '#26203a', { rim: 6, rimColour: colours.white })
  g.save()
  g.translate(x + 50, y - 58)
  g.rotate(0.7)
  fill(g, box(-27, -13, 54, 26, 6), '#26203a', { rim: 5, rimColour: colours.white })
  g.restore()
  fill(g, star(width - 42, 42, 36, { points: 8, inner: 0.5 }), colours.yellow, { rim: 5, rimColour: colours.orange })
  g.fillStyle = colours.white
  for (const [turn, long] of [
    [-0.7, 92],
    [0.7, 92],
  ]) {
    g.save()
    g.translate(x - 4, y + 6)
    g.rotate(turn)
    g.fill(box(-long / 2, -10, long, 20, 10))
    g.restore()
  }
}

const drawBombFor = (colour: string) => (g: Brush) => inOneColour(g, colour, drawBomb, { detail: 0.85, bright: true })

/** White with dark rims, so that both eyes see it on any page. */
function drawLight(g: Brush, t: number) {
  for (let k = 0; k < 6; k++) {
    const angle = (k * Math.PI) / 3 + 0.5
    const far = 16 + 32 * slowDown(t)
    const rim = { rim: 3, rimColour: colours.ink }
    fill(g, star(60 + far * Math.cos(angle), 70 + far * Math.sin(angle), 17 * (1 - t) + 4), colours.white, rim)
  }
}

function drawBoom(g: Brush, t: number) {
  const far = slowDown(t)
  g.globalAlpha = 1 - Math.max(0, t - 0.6) * 2.2
  const flame = (radius: number, colour: string) =>
    fill(g, star(225, 225, radius, { points: 11, inner: 0.68, turn: 25 * t }), colour, { flat: true })
  flame(60 + 155 * far, colours.ink)
  flame(52 + 150 * far, colours.white)
  if (t < 0.7) flame((52 + 110 * far) * (1 - t), colours.yellow)
  for (let k = 0; k < 7; k++) {
    const angle = (k * 2 * Math.PI) / 7
    const reach = 60 + 110 * far
    fill(g, disc(225 + reach * Math.cos(angle), 225 + reach * Math.sin(angle), 26 * t + 8), colours.grey, ink)
  }
}

/** A sign that stands on a ledge of the ramp. */
function drawSign(g: Brush, picture: (g: Brush) => void) {
  fill(g, box(94, 110, 22, 126, 4), colours.wood, ink)
  fill(g, box(10, 10, 190, 130, 18), colours.cream, ink)
  picture(g)
}

/** A wall of large stones. The ramp begins at its right edge. */
function drawWall(g: Brush) {
  const { width, height } = wall
  g.fillStyle = '#4b5573'
  g.fillRect(0, 0, width, height)
  const roll = dice(6)
  for (let row = 0, y = 0; y < height; row++, y += 120) {
    for (let x = row % 2 ? -110 : 0; x < width; x += 220) {
      const stone = shade('#6f7b9c', roll(-0.12, 0.16))
      fill(g, box(x + 5, y + 5, 210, 110, 22), stone, { flat: true })
    }
  }
  fill(g, box(width - 22, 0, 22, height), colours.cream, { flat: true })
  fill(g, box(width - 30, 0, 8, height), colours.ink, { flat: true })
}

const wall = { width: 1266, height: 2160 }

const things: Art = {
  'tsa_pk/tsa_pk_apple.png': image(130, 130, g => sticker(g, 'red-apple', 65, 65, 130, { inked: true }), size),
  'tsa_pk/tsa_pk_bomb.png': image(pictures.bomb.width, pictures.bomb.height, drawBomb, size),
}
for (const [name, colour] of Object.entries({
  blue: eyeBlue,
  red: eyeRed,
  green: colours.green,
  yellow: colours.yellow,
})) {
  things[`tsa_pk/tsa_pk_apple_${name}.png`] = image(130, 130, g => stamp(g, colour, 'red-apple', 65, 65, 130), size)
  things[`tsa_pk/tsa_pk_bomb_${name}.png`] = image(pictures.bomb.width, pictures.bomb.height, drawBombFor(colour), size)
}

const sides = [
  ['', (_width: number, paint: Paint) => paint],
  ['_left', mirrored],
] as const

const { road, hill } = pictures

export default {
  'tsa_pk/tsa_pk_scoreboard.png': scoreboard({ width: 616, height: 71, scale: 1080 / 768 }, [
    { icon: 'bar-chart', right: numberEnds[0] },
    { icon: 'red-heart', right: numberEnds[1] },
    { icon: 'red-apple', right: numberEnds[2] },
    { icon: 'star', right: numberEnds[3] },
  ]),
  // Each stretch of the way is named after the side of the screen where it begins.
  'tsa_pk/tsa_pk_line_left.png': image(road.width, road.height, g => drawWay(g, road.top), size),
  'tsa_pk/tsa_pk_line_right.png': image(
    road.width,
    road.height,
    mirrored(road.width, g => drawWay(g, road.top)),
    size,
  ),
  'tsa_pk/tsa_pk_road_left.png': image(hill.width, hill.height, drawHill, size),
  'tsa_pk/tsa_pk_road_right.png': image(hill.width, hill.height, mirrored(hill.width, drawHill), size),
  'tsa_pk/tsa_pk_wall_left.png': image(wall.width, wall.height, drawWall, { ...size, fewColours: true }),
  'tsa_pk/tsa_pk_wall_right.png': image(wall.width, wall.height, mirrored(wall.width, drawWall), {
    ...size,
    fewColours: true,
  }),
  'tsa_pk/tsa_pk_board1.png': image(
    210,
    240,
    g => drawSign(g, g => fill(g, arrow(105, 75, 48, 90), colours.ink, { flat: true })),
    size,
  ),
  'tsa_pk/tsa_pk_board2.png': image(
    210,
    240,
    g =>
      drawSign(g, g =>
        inOneColour(g, colours.ink, g => emoji(g, 'red-apple', 105, 74, 100), { detail: 0.6, bright: true }),
      ),
    size,
  ),
  ...things,

  ...each(sides, ([side, turn]) => [`tsa_pk/tsa_pk_walk${side}.png`, sheet(280, 340, turn(280, drawStep))]),
  ...each(sides, ([side, turn]) => [`tsa_pk/tsa_pk_jump${side}.png`, sheet(280, 340, turn(280, drawJump))]),
  ...each(sides, ([side, turn]) => [`tsa_pk/tsa_pk_fall${side}.png`, sheet(340, 340, turn(340, drawFall))]),
  'tsa_pk/tsa_pk_light.png': sheet(120, 140, (g, { frame, frames }) => drawLight(g, frame / frames)),
  'tsa_pk/tsa_pk_boom.png': sheet(450, 450, (g, { frame, frames }) => drawBoom(g, frame / frames)),
  'tsa_pk/tsa_pk_player.json': outlines({ tsa_pk_walk: [body] }),

  'tsa_pk/tsa_pk_award.mp3': coin(),
  'tsa_pk/tsa_pk_boom.mp3': hit(-4),
  'tsa_pk/tsa_pk_jump.mp3': sound([voice('flute', 'C5>A5:1.6', { volume: 0.6 }), voice('drum', 'C5>C6:0.5')]),
} satisfies Art
