import { button, panel } from '../../../../art/boards.ts'
import { colours } from '../../../../art/colours.ts'
import { type Art, type Brush, image, type Moment, type Point, sheet } from '../../../../art/drawing.ts'
import { emoji } from '../../../../art/figures.ts'
import { progress, slowDown } from '../../../../art/motion.ts'
import { ball, box, disc, fill, polygon } from '../../../../art/shapes.ts'
import { click, sparkle } from '../../../../art/sound.ts'
import { scoreWord } from '../score-words.art.ts'
import { tallStage } from '../stages.art.ts'
import { fullBar } from '../time-bar.art.ts'
import { buttons, grid, scores, timeBar, title } from './measures.ts'

/** Fruits that can be told apart by their shapes; the first level has the first eighteen. */
const fruits = `
  strawberry banana grapes watermelon pineapple cherries pear coconut carrot broccoli ear-of-corn eggplant
  mushroom kiwi-fruit lemon hot-pepper avocado red-apple
  bell-pepper peanuts garlic
  blueberries pea-pod chestnut
  leafy-green melon onion
  cucumber olive potato
`
  .trim()
  .split(/\s+/)

/** A calm cloth with room for the lines around the fruits, and panels for the bar, the buttons and the numbers. */
function drawTable(g: Brush) {
  g.translate(512, 0)
  const look = { rim: colours.teal, border: 7 }
  const { left, top, across, down, columns, rows } = grid
  const [width, height] = [(columns - 1) * across, (rows - 1) * down]
  panel(g, left - 28, top - 30, width + 56, height + 60, { ...look, colour: '#fdf8ea', radius: 34 })

  const [x, y] = timeBar.corner
  panel(g, x - 56, y - 11, timeBar.width + 70, timeBar.height + 22, { ...look, radius: 22, border: 5 })
  emoji(g, 'alarm-clock', x - 28, y + timeBar.height / 2, 40)

  const [middle, first] = buttons.xipai
  panel(g, middle - 44, first - 38, 88, buttons.start[1] - first + 76, { ...look, radius: 26, border: 6 })
  const [from, to] = [scores.score[1] - 52, scores.level[1] + 28]
  panel(g, title.middle[0] - title.width / 2, from, title.width, to - from, { ...look, radius: 26, border: 6 })
}

/** The words stand above their numbers. */
function drawWords(g: Brush, moment: Moment) {
  g.translate(title.width / 2 - title.middle[0], title.height / 2 - title.middle[1])
  for (const word of ['score', 'level'] as const) {
    const [x, y] = scores[word]
    scoreWord(g, moment, word, [x - 4, y - 25], 20)
  }
}

/** The two frames of a button: the second shows that it's used up, or that the game is paused. */
const choice = (
  width: number,
  height: number,
  [ready, pressed]: string[],
  icon: (g: Brush, pressed: boolean) => void,
) =>
  sheet(width, height, (g, { frame }) => {
    button(g, 3, 2, width - 6, height - 4, { colour: frame ? pressed : ready, pressed: frame === 1 })
    g.translate(width / 2, height / 2 + (frame ? 2 : -3))
    icon(g, frame === 1)
  })

const white = { rim: 2.5, rimColour: colours.ink, flat: true }

function drawShuffle(g: Brush) {
  g.lineCap = g.lineJoin = 'round'
  const ways: Point[][] = [-1, 1].map(side => [
    [-30, side * 10],
    [-14, side * 10],
    [10, -side * 10],
    [20, -side * 10],
  ])
  for (const [width, colour] of [
    [11, colours.ink],
    [6, colours.white],
  ] as const) {
    g.lineWidth = width
    g.strokeStyle = colour
    for (const way of ways) {
      g.beginPath()
      for (const [x, y] of way) g.lineTo(x, y)
      g.stroke()
    }
  }
  for (const side of [-1, 1]) {
    const tip = polygon([
      [20, side * 10 - 9],
      [34, side * 10],
      [20, side * 10 + 9],
    ])
    fill(g, tip, colours.white, white)
  }
}

function drawMoreTime(g: Brush) {
  emoji(g, 'alarm-clock', 17, 0, 42)
  const plus = box(-36, -4, 26, 8, 2)
  plus.addPath(box(-27, -13, 8, 26, 2))
  fill(g, plus, colours.white, white)
  fill(g, plus, colours.white, { flat: true })
}

/** While the game is paused, the button offers to go on. */
function drawPause(g: Brush, paused: boolean) {
  const triangle = polygon([
    [-10, -15],
    [17, 0],
    [-10, 15],
  ])
  if (paused) fill(g, triangle, colours.white, white)
  else for (const x of [-13, 4]) fill(g, box(x, -14, 9, 28, 2), colours.white, white)
}

function drawBox(g: Brush, size: number, colour: string, rim: string) {
  fill(g, box(6, 6, size - 12, size - 12, 22), colour, { rim: 6, rimColour: rim, flat: true })
}

function drawBoom(g: Brush, { frame, frames }: Moment) {
  const t = progress(frame, -1, frames)
  const far = 62 * slowDown(t)
  g.globalAlpha = 1 - progress(t, 0.5, 1)
  fill(g, disc(71, 70, 0.6 * far + 8), colours.yellow, { flat: true })
  for (let k = 0; k < 8; k++) {
    const angle = (k * Math.PI) / 4
    const colour = [colours.red, colours.orange, colours.green, colours.purple][k % 4]
    ball(g, 71 + far * Math.cos(angle), 70 + far * Math.sin(angle), 9 * (1 - 0.6 * t) + 1, colour)
  }
}

/** The line that joins two fruits, dark because it's thin. At the end it fades. */
function drawLine(g: Brush, { frame, frames }: Moment) {
  g.globalAlpha = 1 - progress(frame, 0.6 * frames, frames)
  g.fillStyle = '#d3145a'
  g.fillRect(0, 0, 92, 4)
}

export default {
  'jq_sgllk/jq_sgllk_stage_{ratio}.jpg': tallStage('beach'),
  'jq_sgllk/jq_sgllk_bg.png': image(1024, 768, drawTable, { scale: 2 }),
  'jq_sgllk/jq_sgllk_top.png': image(title.width, title.height, drawWords, { scale: 2 }),
  'jq_sgllk/jq_sgllk_time.png': fullBar(timeBar),
  'jq_sgllk/jq_sgllk_xipai.png': choice(110, 58, [colours.purple, colours.grey], drawShuffle),
  'jq_sgllk/jq_sgllk_jiashi.png': choice(110, 56, [colours.green, colours.grey], drawMoreTime),
  'jq_sgllk/jq_sgllk_start.png': choice(109, 60, [colours.sky, colours.yellow], drawPause),
  'jq_sgllk/jq_sgllk_overBox.png': image(108, 108, g => drawBox(g, 108, '#d9f0ff', colours.sky)),
  'jq_sgllk/jq_sgllk_clickBox.png': image(120, 120, g => drawBox(g, 120, '#ffe27a', colours.red)),
  'jq_sgllk/jq_sgllk_fruit.png': sheet(118, 116, (g, { frame }) => emoji(g, fruits[frame], 59, 58, 98)),
  'jq_sgllk/jq_sgllk_boom.png': sheet(142, 141, drawBoom),
  'jq_sgllk/jq_sgllk_line.png': sheet(92, 4, drawLine),
  'jq_sgllk/jq_sgllk_click.mp3': click(-3),
  'jq_sgllk/jq_sgllk_disappear.mp3': sparkle(-5),
} satisfies Art
