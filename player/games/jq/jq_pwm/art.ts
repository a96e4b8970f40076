import { panel } from '../../../../art/boards.ts'
import { colours, shade } from '../../../../art/colours.ts'
import { type Art, atlas, type Brush, each, image, type Moment, sheet } from '../../../../art/drawing.ts'
import { emoji } from '../../../../art/figures.ts'
import { stroke } from '../../../../art/lines.ts'
import { progress, slowDown, swing } from '../../../../art/motion.ts'
import { box, disc, fill, polygon, star } from '../../../../art/shapes.ts'
import { coin, hit } from '../../../../art/sound.ts'
import { text } from '../../../../art/text.ts'
import { scorePanel } from '../score-words.art.ts'
import { tallStage } from '../stages.art.ts'
import { people } from './info.ts'
import { corner, front, scores } from './measures.ts'

const wall = '#e58f6b'
const dark = { rim: 4, rimColour: colours.ink }
/** Size of a window's file in pixels, closed as well as open. */
const [width, height] = [470, 306]

/** A brick front with a sign for the numbers, and the pavement in front of it. */
function drawFront(g: Brush) {
  g.translate(512, 0)
  const { left, top } = front
  const [across, down] = [front.width + 40, 768 - top + 14]
  fill(g, box(left - 20, top - 14, across, down, 10), wall, { flat: true })
  g.fillStyle = shade(wall, -0.12)
  for (let row = 0; row < 34; row++) {
    const y = top - 2 + row * 20
    g.fillRect(left - 20, y, across, 2)
    for (let x = row % 2 ? 10 : 34; x < across; x += 48) g.fillRect(left - 20 + x, y, 2, 20)
  }
  fill(g, box(left - 36, top - 24, across + 32, 20, 6), '#8a5a6e', { rim: 2 })
  panel(g, left - 4, 26, front.width + 8, 62, { rim: colours.red, radius: 26, border: 6 })
  fill(g, box(left - 60, 724, across + 80, 60, 8), '#c9ced9', { rim: 2 })
  for (const x of [left + 60, left + front.width - 60]) emoji(g, 'potted-plant', x, 690, 84)
}

function drawFrame(g: Brush, inside: string) {
  fill(g, box(8, 8, width - 16, height - 34, 16), colours.white, dark)
  fill(g, box(24, 24, width - 48, height - 66, 8), inside, { flat: true })
  fill(g, box(2, height - 34, width - 4, 26, 8), colours.white, dark)
}

/** Two shutters, with no light behind them. */
function drawClosed(g: Brush) {
  drawFrame(g, '#3c4f7a')
  for (const x of [30, width / 2 + 3]) {
    const leaf = width / 2 - 33
    fill(g, box(x, 30, leaf, height - 78, 6), '#5b8fc9', { rim: 3, rimColour: '#2f4f80' })
    g.fillStyle = '#3f6ea6'
    for (let y = 46; y < height - 66; y += 24) g.fillRect(x + 14, y, leaf - 28, 9)
  }
}

function drawOpen(g: Brush) {
  drawFrame(g, '#ffe68a')
  for (const side of [0, 1]) {
    const x = (far: number) => (side ? width - far : far)
    const curtain = polygon([
      [x(24), 24],
      [x(118), 24],
      [x(88), 130],
      [x(58), height - 42],
      [x(24), height - 42],
    ])
    fill(g, curtain, colours.red, { rim: 3 })
  }
}

const guests = ['girl', 'boy', 'older-person', 'man-beard']

/** A guest who looks out and waves. */
function drawGuest(g: Brush, name: string, t: number) {
  emoji(g, name, 105, 118 - 6 * swing(t), 176, { turn: 4 * Math.sin(2 * Math.PI * t) })
  emoji(g, 'waving-hand', 178, 150, 64, { turn: 22 * Math.sin(4 * Math.PI * t) })
}

function drawWish(g: Brush) {
  const bubble = box(4, 4, 132, 104, 30)
  const tip = polygon([
    [30, 90],
    [66, 100],
    [22, 134],
  ])
  fill(g, tip, colours.white, dark)
  fill(g, bubble, colours.white, dark)
  fill(g, tip, colours.white, { flat: true })
  emoji(g, 'takeout-box', 70, 56, 84)
}

/** Where the man's hand is on each frame of a throw: at first just beneath the box, which the game draws. */
const hands = [
  [176, 62],
  [120, 130],
  [150, 40],
  [300, 14],
  [390, 60],
] as const

function drawDeliveryMan(g: Brush, { frame }: Moment) {
  const [x, y] = hands[frame]
  const arm = (way: string) => stroke(g, way, [46, colours.ink], [36, colours.orange])
  g.lineCap = g.lineJoin = 'round'
  arm('M346 250L410 320')
  fill(g, box(205, 214, 160, 260, 60), colours.orange, dark)
  g.fillStyle = colours.yellow
  g.fillRect(209, 300, 152, 22)
  arm(`M226 250L${(x + 200) / 2} ${(y + 250) / 2 + 12}L${x} ${y + 22}`)
  fill(g, disc(x, y + 16, 22), '#f8cfa4', dark)
  fill(g, disc(285, 136, 77), colours.red, dark)
  fill(g, disc(285, 146, 74), '#f8cfa4', dark)
  fill(g, box(212, 66, 146, 50, 24), colours.red, { flat: true })
  fill(g, box(196, 108, 178, 16, 8), shade(colours.red, -0.2), dark)
  for (const eye of [260, 310]) fill(g, disc(eye, 152, 7), colours.ink, { flat: true })
  g.strokeStyle = colours.ink
  g.lineWidth = 5
  g.beginPath()
  g.arc(285, 168, 24, 0.3, Math.PI - 0.3)
  g.stroke()
}

function drawPoints(g: Brush, { frame, frames }: Moment) {
  const t = progress(frame, -1, frames)
  g.globalAlpha = 1 - progress(t, 0.6, 1.1)
  fill(g, star(94, 110 - 40 * t, 70 * slowDown(t)), colours.yellow, { rim: 4 })
  text(g, '+30', 94, 112 - 40 * t, 48 * slowDown(t))
}

function drawCrash(g: Brush, { frame, frames }: Moment) {
  const t = progress(frame, -1, frames)
  fill(g, star(177, 177, 60 + 100 * t, { points: 12, inner: 0.6, turn: 12 * frame }), colours.orange, { rim: 4 })
  fill(g, star(177, 177, 36 + 60 * t, { points: 12, inner: 0.6 }), colours.cream, { flat: true })
  if (frame < frames - 1) emoji(g, 'takeout-box', 177, 177, 90, { turn: 40 * t })
}

export default {
  'jq_pwm/jq_pwm_stage_{ratio}.jpg': tallStage('city'),
  'jq_pwm/jq_pwm_bg.png': image(1024, 768, drawFront, { scale: 2, fewColours: true }),
  'jq_pwm/jq_pwm_top.png': scorePanel({ corner, width: 760, height: 30 }, scores),
  'jq_pwm/jq_pwm_close.png': image(width, height, drawClosed),
  'jq_pwm/jq_pwm_open.png': image(width, height, drawOpen),
  'jq_pwm/jq_pwm_request.png': image(140, 138, drawWish),
  'jq_pwm/jq_pwm_food.png': image(120, 120, g => emoji(g, 'takeout-box', 60, 60, 116)),
  'jq_pwm/jq_pwm_deliver.png': sheet(570, 453, drawDeliveryMan),
  'jq_pwm/jq_pwm_scoreAdd.png': sheet(188, 192, drawPoints),
  'jq_pwm/jq_pwm_explode.png': sheet(355, 355, drawCrash),
  ...each(people, (n, k) => [
    `jq_pwm/jq_pwm_person${n}.png`,
    atlas(
      each(Array(18).keys(), frame => [
        `person${n}${`${frame}`.padStart(4, '0')}`,
        image(216, 216, g => drawGuest(g, guests[k], frame / 18)),
      ]),
    ),
  ]),
  'jq_pwm/jq_pwm_hit.mp3': hit(),
  'jq_pwm/jq_pwm_ding.mp3': coin(),
} satisfies Art
