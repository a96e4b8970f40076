import { panel } from '../../../../art/boards.ts'
import { colours } from '../../../../art/colours.ts'
import { type Art, type Brush, each, image, sheet } from '../../../../art/drawing.ts'
import { emoji } from '../../../../art/figures.ts'
import { stroke } from '../../../../art/lines.ts'
import { box, disc, fill } from '../../../../art/shapes.ts'
import { bounce, sound, voice } from '../../../../art/sound.ts'
import { sticker } from '../../../../art/sticker.ts'
import { scorePanel } from '../score-words.art.ts'
import { tallStage } from '../stages.art.ts'
import { corner, grid, scores } from './measures.ts'

/** The first and the last column, then the first and the last row, in which something can lie. */
const [columns, rows] = [
  [4, 27],
  [2, 17],
]

/** A pitch mown in squares, and a panel for the numbers. */
function drawPitch(g: Brush) {
  const { left, top, width, height } = grid
  g.translate(512, 0)
  const x = (column: number) => left + (column - 0.5) * width
  const y = (row: number) => top + (row - 0.5) * height
  const size = [x(columns[1] + 1) - x(columns[0]), y(rows[1] + 1) - y(rows[0])] as const
  fill(g, box(x(columns[0]) - 16, y(rows[0]) - 16, size[0] + 32, size[1] + 32, 24), '#8fcb6e', { flat: true })
  // A line of chalk, not a wall: the ball rolls over it.
  fill(g, box(x(columns[0]) - 3, y(rows[0]) - 3, size[0] + 6, size[1] + 6), colours.white, { flat: true })
  for (let row = rows[0]; row <= rows[1]; row++) {
    for (let column = columns[0]; column <= columns[1]; column++) {
      g.fillStyle = (column + row) % 2 ? '#b9e39a' : '#a9d988'
      g.fillRect(x(column), y(row), width, height)
    }
  }
  panel(g, -186, 710, 410, 48, { rim: colours.green, radius: 24, border: 5 })
}

/** From above, a little larger than a cell: a net in a thick frame; on its open left side grass between red posts. */
function drawGoal(g: Brush) {
  const [left, top, right, bottom] = [6, 6, 36, 35]
  g.fillStyle = '#dfe9f5'
  g.fillRect(left + 13, top, right - left - 13, bottom - top)
  g.strokeStyle = '#8296b5'
  g.lineWidth = 1
  g.beginPath()
  for (let x = left + 13; x < right; x += 5) {
    g.moveTo(x, top)
    g.lineTo(x, bottom)
  }
  for (let y = top + 5; y < bottom; y += 5) {
    g.moveTo(left + 13, y)
    g.lineTo(right, y)
  }
  g.stroke()
  stroke(g, `M${left} ${top}H${right}V${bottom}H${left}`, [6, '#14325c'])
  for (const y of [top, bottom])
    fill(g, disc(left, y, 4), colours.red, { rim: 1.5, rimColour: colours.white, flat: true })
}

/** Width and height of the ball on each frame, as it rolls across, then down. */
const stretched = [
  [1, 1],
  [1.12, 0.88],
  [0.8, 1.08],
  [1, 1],
  [0.88, 1.12],
  [1.08, 0.8],
  [1, 1],
]

function drawBall(g: Brush, frame: number) {
  const [across, down] = stretched[frame]
  g.translate(30.5, 32.5)
  g.scale((across * 61) / 65, down)
  emoji(g, 'soccer-ball', 0, 0, 57)
}

export default {
  'jq_tsg/jq_tsg_stage_{ratio}.png': tallStage('farm'),
  'jq_tsg/jq_tsg_bg.png': image(1024, 768, drawPitch, { scale: 2 }),
  'jq_tsg/jq_tsg_top.png': scorePanel({ corner, width: 328, height: 32 }, scores),
  'jq_tsg/jq_tsg_hole.png': image(40, 41, drawGoal, { scale: 2 }),
  ...each(
    [
      ['lemon', 'lemon'],
      ['watermelon', 'watermelon'],
      ['strawberry', 'strawberry'],
      ['apple', 'red-apple'],
    ],
    ([name, figure]) => [`jq_tsg/jq_tsg_${name}.png`, image(34, 34, g => sticker(g, figure, 17, 17, 33), { scale: 2 })],
  ),
  'jq_tsg/jq_tsg_ball.png': sheet(61, 65, (g, { frame }) => drawBall(g, frame)),
  'jq_tsg/jq_tsg_bounce.mp3': bounce(),
  'jq_tsg/jq_tsg_fly.mp3': sound([voice('wind', 'C5>G5:2', { volume: 0.6 }), voice('drum', 'C4:0.5')]),
} satisfies Art
