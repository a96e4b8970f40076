import { Path2D } from '@napi-rs/canvas'
import { scoreboard } from '../../../../art/boards.ts'
import { colours, shade } from '../../../../art/colours.ts'
import { doll } from '../../../../art/doll.ts'
import { type Art, type Brush, each, image, type Point, sheet } from '../../../../art/drawing.ts'
import { emoji } from '../../../../art/figures.ts'
import { progress, slowDown, swing } from '../../../../art/motion.ts'
import { box, cross, disc, fill, polygon } from '../../../../art/shapes.ts'
import { right, sound, voice, wrong } from '../../../../art/sound.ts'
import { numberEnds } from './measures.ts'

/** Pixels of a file for a design pixel: the same for scoreboard, lock and wall, since the game scales them alike. */
const scale = 1080 / 768

const circles = new Path2D()
for (const y of [30, 80, 130]) circles.addPath(disc(32, y, 26))
const oval = new Path2D()
oval.ellipse(32, 80, 25, 73, 0, 0, 2 * Math.PI)

/** Shapes whose outlines nobody confuses. Each stands in 64 × 160, and so does its groove. */
const kinds: { colour: string; shape: Path2D }[] = [
  { colour: colours.red, shape: oval },
  {
    colour: colours.sky,
    shape: polygon([
      [32, 6],
      [58, 80],
      [32, 154],
      [6, 80],
    ]),
  },
  {
    colour: colours.lime,
    shape: polygon([
      [7, 8],
      [57, 8],
      [40, 80],
      [57, 152],
      [7, 152],
      [24, 80],
    ]),
  },
  { colour: colours.pink, shape: circles },
  {
    colour: colours.teal,
    shape: polygon([
      [24, 7],
      [57, 7],
      [42, 62],
      [58, 62],
      [16, 153],
      [24, 92],
      [7, 92],
    ]),
  },
  {
    colour: colours.purple,
    shape: polygon([
      [32, 6],
      [58, 46],
      [44, 46],
      [44, 114],
      [58, 114],
      [32, 154],
      [6, 114],
      [20, 114],
      [20, 46],
      [6, 46],
    ]),
  },
]

/** Grooves and shapes have the same outline: nothing of the groove is seen when a shape lies right on it. */
function drawOutline(g: Brush, shape: Path2D, colour: string) {
  g.lineJoin = 'round'
  g.lineWidth = 8
  g.strokeStyle = colour
  g.stroke(shape)
  g.fillStyle = colour
  g.fill(shape)
}

const piece = ({ colour, shape }: (typeof kinds)[number]) =>
  sheet(64, 160, (g, { frame }) => {
    drawOutline(g, shape, frame ? colours.white : colours.ink)
    fill(g, shape, colour)
  })

const groove = ({ shape }: (typeof kinds)[number]) => image(64, 160, g => drawOutline(g, shape, colours.ink))

/** A shape's outline, which grows and shines. */
const glow = ({ shape }: (typeof kinds)[number]) =>
  sheet(90, 224, (g, { frame, frames }) => {
    const size = 1 + 0.3 * slowDown(frame / (frames - 1))
    g.translate(45, 112)
    g.scale(size, size)
    g.translate(-32, -80)
    g.lineJoin = 'round'
    for (const [width, colour] of [
      [10, colours.yellow],
      [5, colours.white],
    ] as const) {
      g.lineWidth = width
      g.strokeStyle = colour
      g.stroke(shape)
    }
  })

const gold = '#f5b52e'

/** The lock without its grooves, which the game adds. */
const lock = (width: number) =>
  image(
    width,
    142,
    g => {
      fill(g, box(0, 0, width, 142, 24), colours.white, { flat: true })
      fill(g, box(2.5, 2.5, width - 5, 137, 22), colours.ink, { flat: true })
      fill(g, box(5, 5, width - 10, 132, 19), gold)
    },
    { scale },
  )

function drawHandle(g: Brush) {
  for (const [width, colour] of [
    [18, colours.white],
    [14, colours.ink],
    [8, colours.grey],
  ] as const) {
    g.lineWidth = width
    g.strokeStyle = colour
    g.stroke(box(9, 9, 122, 110, 44))
  }
}

const [WALL, GATE] = [548, 536]
const stone = '#8f9bb8'

/** Two towers and what joins them above and below the gate, through which the pattern is seen. */
function drawWall(g: Brush) {
  const parts = [
    box(70, -20, 400, 96),
    box(4, -20, 84, WALL + 12, 10),
    box(452, -20, 84, WALL + 12, 10),
    box(70, GATE - 8, 400, 12),
  ]
  for (const [rim, colour] of [
    [4, colours.white],
    [2, colours.ink],
  ] as const) {
    g.lineWidth = 2 * rim
    g.strokeStyle = colour
    for (const part of parts) g.stroke(part)
  }
  for (const part of parts) fill(g, part, stone, { flat: true })
  g.strokeStyle = shade(stone, -0.3)
  g.lineWidth = 3
  g.lineCap = 'round'
  for (const left of [4, 452]) {
    for (let row = 0; row < 13; row++) {
      const y = 20 + 40 * row
      const joint = left + (row % 2 ? 28 : 56)
      g.beginPath()
      g.moveTo(left + 8, y)
      g.lineTo(left + 76, y)
      if (y + 32 < WALL - 12) {
        g.moveTo(joint, y + 8)
        g.lineTo(joint, y + 32)
      }
      g.stroke()
    }
  }
}

function drawGate(g: Brush) {
  const bars = [0, 1, 2, 3, 4, 5, 6].map(k => box(10 + 57 * k, 0, 10, GATE - 6, 5))
  const rails = [100, 500].map(y => box(0, y, 362, 12, 6))
  for (const part of [...bars, ...rails]) fill(g, part, colours.wood, { flat: true, rim: 2.5, rimColour: colours.ink })
}

const fur = '#ffc022'
const chin = 'C12 66 13 82 17 91 C24 110 45 117 64 117 C83 117 104 110 111 91 C115 82 116 66 111 57'
/** Emojis by `name`; `head` is the outline of the emoji's head, without its whiskers. */
const faces = {
  sad: {
    name: 'crying-cat',
    head: `M46 29 Q30 15 12 12 Q5 12 6 20 Q7 40 17 57 ${chin} Q121 40 122 20 Q123 12 116 12 Q98 15 82 29 Q64 24 46 29Z`,
  },
  happy: {
    name: 'grinning-cat-with-smiling-eyes',
    head: `M46 29 Q34 12 23 7 Q18 6 15 15 Q10 34 17 57 ${chin} Q118 34 113 15 Q110 6 105 7 Q94 12 82 29 Q64 24 46 29Z`,
  },
}
/** Widths of the white line around the cat and of the dark one within it. */
const [WHITE, INK] = [6, 5]

const tail: Point[] = [
  [320, 560],
  [362, 556],
  [396, 540],
  [414, 510],
  [412, 476],
  [390, 452],
]

interface Stance {
  mood: keyof typeof faces
  up?: number
  tilt?: number
  hands: [Point, Point]
}

/** The cat's head fills the room above the lock. */
function drawCat(g: Brush, { mood, up = 0, tilt = 0, hands }: Stance) {
  const { name, head } = faces[mood]
  const size = 370
  const drawHead = (paint: () => void) => {
    g.save()
    g.translate(235, 205 - up)
    g.rotate((tilt * Math.PI) / 180)
    g.scale(size / 128, size / 128)
    g.translate(-64, -64)
    paint()
    g.restore()
  }
  const outline = (width: number, colour: string) => () => {
    g.lineJoin = 'round'
    g.lineWidth = (2 * width * 128) / size
    g.strokeStyle = colour
    g.stroke(new Path2D(head))
  }
  const y = -up
  const [left, right] = hands.map(([x, end]): Point => [x, end + y])

  drawHead(outline(INK + WHITE, colours.white))
  doll(
    g,
    [
      [fur, 34, ...tail.map(([x, down]): Point => [x, down + y])],
      [fur, 54, [190, 540 + y], [186, 588]],
      [fur, 54, [280, 540 + y], [284, 588]],
      [fur, 170, [235, 420 + y], [235, 505 + y]],
      [colours.cream, 100, [235, 450 + y], [235, 500 + y]],
      [fur, 46, [165, 400 + y], left],
      [fur, 46, [305, 400 + y], right],
    ],
    { rim: INK, outline: WHITE },
  )
  drawHead(outline(INK, colours.ink))
  drawHead(() => emoji(g, name, 64, 64, 128))
}

function cry(g: Brush, t: number) {
  const sob = 5 * Math.sin(6 * Math.PI * t)
  drawCat(g, {
    mood: 'sad',
    up: sob,
    hands: [
      [120, 470],
      [350, 470],
    ],
  })
  for (const [x, phase] of [
    [130, 0],
    [345, 0.5],
  ]) {
    const fallen = (t + phase) % 1
    g.save()
    g.globalAlpha = 1 - progress(fallen, 0.7, 1)
    g.translate(x, 250 + 170 * fallen ** 2)
    const tear = new Path2D('M0 -26 C10 -8 17 0 17 11 A17 17 0 0 1 -17 11 C-17 0 -10 -8 0 -26Z')
    fill(g, tear, colours.sky, { rim: 3, rimColour: colours.ink })
    g.restore()
  }
}

function laugh(g: Brush, t: number) {
  const jump = 22 * swing(2 * t)
  const wave = 18 * Math.sin(4 * Math.PI * t)
  drawCat(g, {
    mood: 'happy',
    up: jump,
    tilt: 5 * Math.sin(2 * Math.PI * t),
    hands: [
      [60, 330 + wave],
      [410, 330 - wave],
    ],
  })
}

/** A cross that has vanished by the last frame. */
function drawMiss(g: Brush, t: number) {
  g.globalAlpha = 1 - progress(t, 0.6, 1)
  cross(g, 50, 50, 44, colours.red, progress(t, -0.05, 0.25))
}

const icons = { level: 'bar-chart', time: 'alarm-clock', score: 'star' } as const

export default {
  'jx_zjdd/jx_zjdd_scoreboard.png': scoreboard(
    { width: 680, height: 71, scale },
    (['level', 'time', 'score'] as const).map(slot => ({ icon: icons[slot], right: numberEnds[slot] })),
  ),
  'jx_zjdd/jx_zjdd_wall.png': image(540, WALL, drawWall, { scale, fewColours: true }),
  'jx_zjdd/jx_zjdd_fence.png': image(362, GATE, drawGate, { scale, fewColours: true }),
  'jx_zjdd/jx_zjdd_hand.png': image(140, 130, drawHandle, { scale }),
  ...each([210, 256, 330, 392, 444], (width, k) => [`jx_zjdd/jx_zjdd_lock_${k + 1}.png`, lock(width)]),
  'jx_zjdd/jx_zjdd_box.png': image(
    448,
    146,
    g => {
      fill(g, box(0, 0, 448, 146, 24), colours.white, { flat: true })
      fill(g, box(3, 3, 442, 140, 21), colours.ink, { flat: true })
      fill(g, box(6, 6, 436, 134, 18), colours.wood, { flat: true })
      fill(g, box(14, 14, 420, 118, 12), shade(colours.wood, -0.45), { flat: true })
    },
    { scale },
  ),
  ...each(kinds, (kind, k) => [`jx_zjdd/jx_zjdd_groove_${k}.png`, groove(kind)]),
  ...each(kinds, (kind, k) => [`jx_zjdd/jx_zjdd_shape_${k}.png`, piece(kind)]),
  ...each(kinds, (kind, k) => [`jx_zjdd/jx_zjdd_anim_${k}.png`, glow(kind)]),
  'jx_zjdd/jx_zjdd_cry.png': sheet(470, 635, (g, { frame, frames }) => cry(g, frame / frames), { fewColours: true }),
  'jx_zjdd/jx_zjdd_laugh.png': sheet(470, 635, (g, { frame, frames }) => laugh(g, frame / frames), {
    fewColours: true,
  }),
  'jx_zjdd/jx_zjdd_disappear.png': sheet(100, 100, (g, { frame, frames }) => drawMiss(g, frame / (frames - 1))),
  'jx_zjdd/jx_zjdd_open.mp3': sound([
    voice('drum', 'C4>G3:0.7'),
    voice('marimba', '- C5 E5 G5 C6:4', { beat: 0.12 }),
    voice('bell', '-:4 C6+E6:4', { beat: 0.12, volume: 0.5 }),
  ]),
  'jx_zjdd/jx_zjdd_right.mp3': right(1),
  'jx_zjdd/jx_zjdd_wrong.mp3': wrong(-1),
} satisfies Art
