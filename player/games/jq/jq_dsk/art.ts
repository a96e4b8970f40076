import type { Path2D } from '@napi-rs/canvas'
import { panel } from '../../../../art/boards.ts'
import { colours, shade } from '../../../../art/colours.ts'
import { doll } from '../../../../art/doll.ts'
import { type Art, type Brush, each, image, type Moment, sheet } from '../../../../art/drawing.ts'
import { emoji } from '../../../../art/figures.ts'
import { progress, slowDown } from '../../../../art/motion.ts'
import { arrow, box, diamond, disc, fill, heart, polygon, star } from '../../../../art/shapes.ts'
import { click, coin } from '../../../../art/sound.ts'
import { scorePanel } from '../score-words.art.ts'
import { tallStage } from '../stages.art.ts'
import { fullBar } from '../time-bar.art.ts'
import { corner, monkey, scores, timeBar, wall } from './measures.ts'

const plus = box(40, 5, 10, 20, 2)
plus.addPath(box(35, 10, 20, 10, 2))

const triangle = polygon([
  [45, 4],
  [57, 25],
  [33, 25],
])

/** Each colour has a sign of its own. */
const bricks: [colour: string, sign: Path2D][] = [
  ['#e8443c', heart(45, 15, 10)],
  ['#2f7fe8', disc(45, 15, 9)],
  ['#2fa84c', triangle],
  ['#f5b914', star(45, 16, 12, { inner: 0.5 })],
  ['#8a55e8', diamond(45, 15, 12)],
  ['#8d5a34', box(37, 7, 16, 16, 2)],
  ['#14a396', plus],
  ['#f07fb0', arrow(45, 15, 11, 180)],
]

function drawBrick(g: Brush, colour: string, sign: Path2D) {
  fill(g, box(1.5, 1.5, wall.width - 3, wall.height - 3, 6), colour, { rim: 1.5, rimColour: shade(colour, -0.45) })
  fill(g, sign, colours.white, { rim: 1, rimColour: shade(colour, -0.45), flat: true })
}

/** Panels for the numbers and for the bar, from which the bricks hang; below, the line that no brick may cross. */
function drawFrame(g: Brush) {
  g.translate(512, 0)
  const { left, top, across, down, columns, rows } = wall
  const width = columns * across - 5
  g.fillStyle = 'rgba(250, 253, 240, 0.82)'
  g.fill(box(left - 10, top - 10, width + 20, rows * down + 14, 14))
  const [x, y] = timeBar.corner
  panel(g, x - 6, y - 4, timeBar.width + 12, timeBar.height + 8, { rim: colours.wood, radius: 10, border: 3 })
  emoji(g, 'alarm-clock', x - 14, y + timeBar.height / 2, 30)
  panel(g, corner[0] - 8, 80, 456, 54, { rim: colours.wood, radius: 26, border: 6 })
  g.fillStyle = colours.red
  g.fill(box(left - 10, top + rows * down, width + 20, 5, 2))
}

/** The monkey with raised hands. Above them its picture is empty: there the game shows the bricks that it holds. */
function drawMonkey(g: Brush) {
  const middle = monkey.width / 2
  const [fur, skin] = ['#8d5a34', '#f2c79b']
  const hands = monkey.height / 2 + wall.height + 2
  doll(
    g,
    [
      [fur, 14, [middle - 16, 194], [middle - 42, 176], [middle - 40, hands + 8]],
      [fur, 14, [middle + 16, 194], [middle + 42, 176], [middle + 40, hands + 8]],
      [fur, 32, [middle, 194]],
      [skin, 12, [middle - 14, 206]],
      [skin, 12, [middle + 14, 206]],
    ],
    { rim: 2, outline: 2.5 },
  )
  emoji(g, 'monkey-face', middle, 171, 58)
}

function drawCloud(g: Brush, { frame, frames }: Moment) {
  const t = progress(frame, -1, frames)
  g.globalAlpha = 1 - progress(t, 0.4, 1)
  for (let k = 0; k < 7; k++) {
    const angle = (2 * Math.PI * k) / 7
    const far = slowDown(t)
    const place = [91 + 64 * far * Math.cos(angle), 47 + 24 * far * Math.sin(angle)] as const
    fill(g, star(...place, 8 + 12 * t, { turn: 90 * t + 30 * k }), colours.yellow, { rim: 2 })
  }
}

export default {
  'jq_dsk/jq_dsk_stage_{ratio}.png': tallStage('forest'),
  'jq_dsk/jq_dsk_bg.png': image(1024, 768, drawFrame, { scale: 2 }),
  'jq_dsk/jq_dsk.png': scorePanel({ corner, width: 440, height: 28 }, scores),
  'jq_dsk/jq_dsk_scroll.png': fullBar(timeBar),
  'jq_dsk/jq_dsk_blank.png': image(
    wall.width,
    monkey.top + 20 - wall.top,
    g => {
      g.fillStyle = 'rgba(255, 205, 46, 0.45)'
      g.fill(box(0, 0, wall.width, monkey.top + 20 - wall.top, 8))
    },
    { scale: 2 },
  ),
  // Only its first frame is shown.
  'jq_dsk/jq_dsk_monkey.png': sheet(monkey.width, monkey.height, (g, { frame }) => {
    if (frame === 0) drawMonkey(g)
  }),
  'jq_dsk/jq_dsk_disapper.png': sheet(183, 94, drawCloud),
  ...each(bricks, ([colour, sign], k) => [
    `jq_dsk/jq_dsk_brick${k + 1}.png`,
    image(wall.width, wall.height, g => drawBrick(g, colour, sign), { scale: 2 }),
  ]),
  'jq_dsk/jq_dsk_move.mp3': click(-7),
  'jq_dsk/jq_dsk_correct.mp3': coin(3),
} satisfies Art
