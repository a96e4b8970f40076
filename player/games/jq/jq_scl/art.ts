import { panel } from '../../../../art/boards.ts'
import { colours, shade } from '../../../../art/colours.ts'
import { type Art, type Brush, each, image, type Moment, sheet } from '../../../../art/drawing.ts'
import { emoji } from '../../../../art/figures.ts'
import { swing } from '../../../../art/motion.ts'
import { dice, hills, WIDEST } from '../../../../art/scenes.ts'
import { box, cross, disc, fill, tick } from '../../../../art/shapes.ts'
import { right, wrong } from '../../../../art/sound.ts'
import { foods } from './info.ts'
import { cards, corner, scores, wanted } from './measures.ts'

const meals = [
  'banana',
  'red-apple',
  'grapes',
  'watermelon',
  'pineapple',
  'carrot',
  'ear-of-corn',
  'broccoli',
  'hamburger',
  'pizza',
  'french-fries',
  'cheese-wedge',
  'fried-shrimp',
  'soft-ice-cream',
  'doughnut',
  'cooked-rice',
]

/** Size of a card: a little less than the way from one card to the next. */
const [width, height] = [cards.across - 9, cards.down - 9]

/** A table on a hill under the night sky, and beside it a box for the wanted food. */
function drawNight(g: Brush) {
  const roll = dice(5)
  g.fillStyle = '#000032'
  g.fillRect(0, 0, WIDEST, 768)
  g.fillStyle = colours.white
  for (let k = 0; k < 90; k++) {
    g.globalAlpha = roll(0.3, 0.9)
    g.fill(disc(roll(0, WIDEST), roll(10, 640), roll(0.8, 2)))
  }
  g.globalAlpha = 1
  hills(g, WIDEST, 768, 640, '#1d2a66', { swell: 16, seed: 4 })
  g.translate(WIDEST / 2, 0)
  emoji(g, 'crescent-moon', -600, 80, 90)
  for (const [x, y, size] of [
    [-640, 600, 130],
    [-560, 622, 100],
    [-440, 640, 80],
    [590, 596, 140],
    [500, 626, 90],
  ]) {
    emoji(g, 'evergreen-tree', x, y, size)
  }
  g.translate(-WIDEST / 2, 0)
  hills(g, WIDEST, 768, 716, '#2c4a63', { swell: 6, seed: 3 })
  g.translate(WIDEST / 2, 0)

  const [left, top] = cards.corner
  panel(g, left - 24, top - 24, 4 * cards.across + 39, 4 * cards.down + 39, {
    colour: '#8d5a35',
    rim: colours.wood,
    radius: 34,
    border: 10,
  })
  const [x, y] = wanted
  fill(g, box(x, y, 120, 124, 24), '#1c2058', { rim: 3, rimColour: '#6f78c9', flat: true })
  emoji(g, 'fork-and-knife-with-plate', x + 60, y + 62, 70)
}

function drawCard(g: Brush, food: string) {
  fill(g, box(2, 2, width - 4, height - 4, 18), colours.cream, { rim: 2, rimColour: colours.ink, flat: true })
  emoji(g, food, width / 2, height / 2, 104)
}

/** A silver dome on a plate. */
function drawCover(g: Brush) {
  fill(g, box(2, 2, width - 4, height - 4, 18), colours.blue, { rim: 2, rimColour: colours.ink })
  const silver = '#dfe6f2'
  const [x, foot] = [width / 2, 88]
  const dark = { rim: 2, rimColour: colours.ink }
  fill(g, disc(x, foot - 55, 8), silver, dark)
  g.save()
  g.clip(box(0, 0, width, foot))
  fill(g, disc(x, foot, 49), silver, dark)
  g.strokeStyle = colours.white
  g.lineWidth = 6
  g.lineCap = 'round'
  g.beginPath()
  g.arc(x, foot, 36, Math.PI * 1.1, Math.PI * 1.38)
  g.stroke()
  g.restore()
  fill(g, box(x - 60, foot - 2, 120, 11, 5), shade(silver, -0.1), dark)
}

function drawWish(g: Brush, food: string) {
  panel(g, 2, 2, 116, 120, { radius: 24, border: 7 })
  emoji(g, food, 60, 62, 88)
}

/** An icon on the left of each number. */
function drawScores(g: Brush) {
  for (const [icon, [x, y]] of [
    ['bar-chart', scores.level],
    ['star', scores.score],
  ] as const) {
    const middle = y - corner[1]
    fill(g, box(8, middle - 17, x - corner[0] + 30, 34, 17), '#2c3180', { rim: 2, rimColour: '#6f78c9', flat: true })
    emoji(g, icon, 32, middle, 27)
  }
}

/** An alarm clock that rocks. The game writes the seconds onto it. */
function drawClock(g: Brush, { frame, frames }: Moment) {
  g.translate(121, 124)
  g.rotate(0.03 * Math.sin((2 * Math.PI * frame) / frames))
  const dark = { rim: 4, rimColour: colours.ink }
  for (const side of [-1, 1]) {
    fill(g, disc(side * 62, -78, 26), colours.yellow, dark)
    fill(g, box(side * 60 - 8, 70, 16, 34, 7), colours.red, dark)
  }
  fill(g, disc(0, 0, 96), colours.red, dark)
  fill(g, disc(0, 0, 78), '#23286b', { flat: true })
}

function drawDog(g: Brush, { frame, frames }: Moment) {
  const t = frame / frames
  const hop = t > 0.6 ? 10 * swing(5 * (t - 0.6)) : 0
  emoji(g, 'dog', 62, 72 - hop, 112, { turn: 4 * Math.sin(8 * Math.PI * t) })
}

export default {
  'jq_scl/jq_scl_bg.png': image(WIDEST, 768, drawNight, { scale: 2, fewColours: true }),
  'jq_scl/jq_scl_right.png': image(156, 140, drawScores, { scale: 2 }),
  'jq_scl/jq_scl_countDown.png': sheet(242, 236, drawClock),
  'jq_scl/jq_scl_dog.png': sheet(124, 130, drawDog),
  'jq_scl/jq_scl_unknown.png': image(width, height, drawCover, { scale: 2 }),
  ...each(foods, (n, k) => [
    `jq_scl/jq_scl_food${n}.png`,
    image(width, height, g => drawCard(g, meals[k]), { scale: 2 }),
  ]),
  ...each(foods, (n, k) => [`jq_scl/jq_scl_guess${n}.png`, image(120, 124, g => drawWish(g, meals[k]), { scale: 2 })]),
  'jq_scl/jq_scl_correct.png': image(64, 60, g => tick(g, 30, 30, 34), { scale: 2 }),
  'jq_scl/jq_scl_error.png': image(64, 60, g => cross(g, 30, 30, 34), { scale: 2 }),
  'jq_scl/jq_scl_correct.mp3': right(4),
  'jq_scl/jq_scl_error.mp3': wrong(3),
} satisfies Art
