import { button, scoreboard } from '../../../../art/boards.ts'
import { colours, eyeBlue, eyeRed } from '../../../../art/colours.ts'
import { type Art, type Brush, image, type Moment, type Point, sheet } from '../../../../art/drawing.ts'
import { emoji, inOneColour } from '../../../../art/figures.ts'
import { slowDown, swing } from '../../../../art/motion.ts'
import { dice } from '../../../../art/scenes.ts'
import { arrow, disc, fill, polygon, star } from '../../../../art/shapes.ts'
import { click, sound, sparkle, voice } from '../../../../art/sound.ts'
import { numberEnds } from './measures.ts'

const WIDTH = 1300
const HEIGHT = 540
/** How far down the picture the dog stands. */
const LAND = 241
/** How far down the picture the shark swims. */
const WATER = 446

/** A gorge by night, black where the stones are. It's grey, so that both eyes see the same through red/blue glasses. */
function gorge(g: Brush) {
  const sky = g.createLinearGradient(0, 0, 0, LAND)
  sky.addColorStop(0, '#2c2c2c')
  sky.addColorStop(0.8, '#000000')
  g.fillStyle = sky
  g.fillRect(0, 0, WIDTH, HEIGHT)
  const roll = dice(5)
  for (let k = 0; k < 70; k++)
    fill(g, star(roll(0, WIDTH), roll(10, 170), roll(1.5, 4), { points: 4, inner: 0.3 }), '#8a8a8a', { flat: true })

  fill(g, disc(290, 84, 34), '#9a9a9a', { flat: true })
  for (const [x, y, radius] of [
    [278, 76, 8],
    [300, 96, 10],
    [304, 70, 5],
  ])
    fill(g, disc(x, y, radius), '#858585', { flat: true })

  for (let k = 0; k < 5; k++) {
    g.fillStyle = ['#3d3d3d', '#343434', '#2b2b2b', '#222222', '#1a1a1a'][k]
    g.beginPath()
    g.moveTo(0, HEIGHT)
    for (let x = 0; x <= WIDTH; x += 10) g.lineTo(x, WATER + k * 18 + 3 * Math.sin(x / 18 + k * 2))
    g.lineTo(WIDTH, HEIGHT)
    g.fill()
  }
  cliff(g)
  g.translate(WIDTH, 0)
  g.scale(-1, 1)
  cliff(g)
}

/** The left cliff. */
function cliff(g: Brush) {
  const edge: Point[] = [
    [380, LAND + 10],
    [366, 300],
    [374, 350],
    [356, 400],
    [364, 450],
    [348, HEIGHT],
  ]
  fill(g, polygon([[0, LAND], [374, LAND], ...edge, [0, HEIGHT]]), '#4c4c4c', {
    flat: true,
    rim: 2,
    rimColour: '#777777',
  })
  const roll = dice(3)
  g.strokeStyle = '#3a3a3a'
  g.lineWidth = 4
  g.lineCap = 'round'
  for (let k = 0; k < 34; k++) {
    const [x, y] = [roll(10, 310), roll(LAND + 30, HEIGHT)]
    g.beginPath()
    g.moveTo(x, y)
    g.lineTo(x + roll(12, 34), y + roll(-3, 3))
    g.stroke()
  }
  g.strokeStyle = '#8a8a8a'
  g.lineWidth = 3
  for (let x = 3; x < 378; x += 7) {
    g.beginPath()
    g.moveTo(x, LAND + 6)
    g.lineTo(x + roll(-3, 3), LAND - roll(3, 9))
    g.stroke()
  }
}

const STONE = { width: 155, height: 110 }

/** Flat on top, where the dog lands. */
function stone(g: Brush) {
  const { width, height } = STONE
  const [middle, top] = [width / 2, 34]
  const side: Point[] = [
    [4, top],
    [12, 60],
    [36, 74],
    [52, height - 10],
    [74, 88],
    [98, height - 4],
    [118, 78],
    [144, 62],
    [width - 4, top],
  ]
  fill(g, polygon(side), '#5d6474', { rim: 3, rimColour: '#8d94a4' })
  g.save()
  g.translate(middle, top)
  g.scale(1, 0.4)
  fill(g, disc(0, 0, middle - 4), '#e8ecf4', { flat: true })
  g.restore()
  for (const [x, y, radius] of [
    [46, 30, 7],
    [84, 44, 9],
    [112, 26, 6],
  ])
    fill(g, disc(x, y, radius), '#8d94a4', { flat: true })
}

const stoneFor = (colour: string) =>
  image(STONE.width, STONE.height, g => inOneColour(g, colour, stone, { detail: 0.75 }))

/** It looks to the right, with its feet on the ground, or above it. */
function dog(g: Brush, { lift = 0, squash = 0, turn = 0 }) {
  g.translate(108, 188 - lift)
  g.scale(1 + squash / 2, 1 - squash)
  emoji(g, 'dog', 0, -72, 150, { flip: true, turn })
}

/** The dog crouches, flies and lands. */
function leap(g: Brush, { frame }: Moment) {
  if (frame < 8) return dog(g, { squash: 0.2 * slowDown(frame / 7) })
  if (frame < 13) return dog(g, { lift: 36 * Math.sin(((frame - 7) / 6) * Math.PI), turn: 4 * (frame - 10) })
  dog(g, { squash: 0.2 * Math.sin(((frame - 12) / 7) * Math.PI) })
}

function shark(g: Brush, { frame, frames }: Moment) {
  const up = swing(frame / frames)
  emoji(g, 'shark', 100, 66 - 6 * up, 140, { flip: true, turn: -4 + 8 * up })
  // From here down the shark is under water.
  g.clearRect(0, 96, 200, 14)
  g.fillStyle = '#d8e4ee'
  g.beginPath()
  g.ellipse(100, 96, 66 + 4 * up, 5, 0, 0, 2 * Math.PI)
  g.fill()
}

function bone(g: Brush, { frame, frames }: Moment) {
  const share = frame / (frames - 1)
  emoji(g, 'bone', 100, 124, 120 * (1 + 0.2 * Math.sin(Math.PI * share)), { turn: 360 * slowDown(share) })
  if (!frame) return
  g.globalAlpha = Math.min(1, 2 - 2 * share)
  for (let k = 0; k < 8; k++) {
    const [angle, far] = [(k * Math.PI) / 4, 40 + 46 * slowDown(share)]
    const [x, y] = [100 + far * Math.cos(angle), 108 + far * Math.sin(angle)]
    fill(g, star(x, y, 13, { turn: 90 * share }), colours.yellow, { flat: true })
  }
}

/** Drops fly up and fall back. */
function splash(g: Brush, { frame, frames }: Moment) {
  const time = (frame + 1) / frames
  g.fillStyle = '#d8e4ee'
  g.globalAlpha = Math.min(1, 2.4 - 2 * time)
  g.beginPath()
  g.ellipse(168, 120, 50 + 100 * slowDown(time), 9, 0, 0, 2 * Math.PI)
  g.fill()
  for (const [most, reach] of [
    [98, 27],
    [62, 17],
  ]) {
    for (let k = -5; k <= 5; k++) {
      const height = (most - 12 * Math.abs(k)) * 4 * time * (1 - time)
      g.fill(disc(168 + k * reach * (0.4 + 0.6 * time), 118 - height, 13 - 1.5 * Math.abs(k)))
    }
  }
}

function go(g: Brush, { frame }: Moment) {
  const pressed = frame === 1
  button(g, 4, 4, 140, 92, { colour: colours.green, pressed })
  const y = pressed ? 52 : 44
  emoji(g, 'paw-prints', 50, y, 58)
  fill(g, arrow(104, y, 26, 90), colours.white, { flat: true })
}

export default {
  'lt_xq/lt_xq_bg.png': image(WIDTH, HEIGHT, gorge, { scale: 2, fewColours: true }),
  'lt_xq/lt_xq_panel.png': scoreboard({ width: 680, height: 100 }, [
    { icon: 'bar-chart', right: numberEnds.level },
    { icon: 'alarm-clock', right: numberEnds.time },
    { icon: 'star', right: numberEnds.score },
  ]),
  'lt_xq/lt_xq_step0.png': stoneFor(eyeRed),
  'lt_xq/lt_xq_step1.png': stoneFor(eyeBlue),
  'lt_xq/3d/lt_xq_step.png': image(STONE.width, STONE.height, stone),
  'lt_xq/lt_xq_stand.png': sheet(216, 192, (g, { frame, frames }) => dog(g, { squash: 0.05 * swing(frame / frames) })),
  'lt_xq/lt_xq_jump.png': sheet(216, 192, leap),
  'lt_xq/lt_xq_shark.png': sheet(200, 110, shark),
  'lt_xq/lt_xq_bone.png': sheet(200, 200, bone),
  'lt_xq/lt_xq_water_flower.png': sheet(336, 130, splash),
  'lt_xq/lt_xq_go.png': sheet(148, 100, go),
  'lt_xq/lt_xq_click.mp3': click(-5),
  'lt_xq/lt_xq_jump.mp3': sound([voice('flute', 'C5>A5:1.5', { beat: 0.12 })]),
  'lt_xq/lt_xq_success.mp3': sparkle(),
  'lt_xq/lt_xq_fall.mp3': sound([voice('wind', 'G5:3 C5:3', { beat: 0.1 }), voice('drum', 'E3>C2:3', { beat: 0.1 })]),
} satisfies Art
