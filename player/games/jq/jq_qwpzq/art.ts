import { panel } from '../../../../art/boards.ts'
import { colours, shade } from '../../../../art/colours.ts'
import { type Art, type Brush, each, image } from '../../../../art/drawing.ts'
import { emoji } from '../../../../art/figures.ts'
import { box, disc, fill } from '../../../../art/shapes.ts'
import { scorePanel } from '../score-words.art.ts'
import { tallStage } from '../stages.art.ts'
import { scores, table, words } from './measures.ts'

const WALL = 26

/** The table from above, and a panel for the numbers below it. */
function drawTable(g: Brush) {
  const height = table.bottom - table.top
  g.fillStyle = '#1f6f9f'
  g.fillRect(0, table.top, 1024, height)
  g.fillStyle = 'rgba(255, 255, 255, 0.75)'
  g.fillRect(0, (table.top + table.bottom) / 2 - 2, 1024, 4)
  for (const x of [0, 1018]) g.fillRect(x, table.top, 6, height)
  g.fillRect(506, table.top, 12, height)
  g.fillStyle = shade('#1f6f9f', -0.4)
  for (let y = table.top; y < table.bottom; y += 12) g.fillRect(508, y, 8, 5)
  panel(g, 294, 712, 392, 40, { rim: colours.orange, radius: 20, border: 4 })
}

function drawWall(g: Brush) {
  g.fillStyle = colours.ink
  g.fillRect(0, 0, 1024, WALL)
  g.fillStyle = colours.wood
  g.fillRect(0, 3, 1024, WALL - 6)
  g.fillStyle = shade(colours.wood, 0.4)
  g.fillRect(0, 5, 1024, 5)
}

function drawBat(g: Brush) {
  fill(g, box(0, 0, 27, 164, 11), colours.ink, { flat: true })
  fill(g, box(2, 2, 23, 160, 9), colours.red)
  fill(g, box(9, 2, 9, 160), colours.cream, { flat: true })
}

const faces = [
  'grinning-face',
  'smiling-face-with-sunglasses',
  'star-struck',
  'grinning-squinting-face',
  'face-with-open-mouth',
]

/** The ball fills its picture, since the rules take all of it for the ball. */
function drawBall(g: Brush, face: string) {
  fill(g, disc(40, 40, 40), colours.ink, { flat: true })
  emoji(g, face, 40, 40, 79)
}

const [width, height] = [440, 40]
const corner = [words[0] - width / 2, words[1] - height / 2] as const

export default {
  'jq_qwpzq/jq_qwpzq_stage_{ratio}.jpg': tallStage('forest'),
  'jq_qwpzq/jq_qwpzq_bg.png': image(1024, 768, drawTable, { scale: 2, fewColours: true }),
  'jq_qwpzq/jq_qwpzq_top.png': image(1024, WALL, drawWall, { scale: 2 }),
  'jq_qwpzq/jq_qwpzq_bottom.png': image(1024, WALL, drawWall, { scale: 2 }),
  'jq_qwpzq/jq_qwpzq_scrollbar_left.png': image(27, 164, drawBat, { scale: 2 }),
  // The score panel. Its file's name has the language, or it would be the same as that of the lower wall.
  ...each(['cn', 'tw'], lang => [
    `jq_qwpzq/jq_qwpzq_bottom_${lang}.png`,
    scorePanel({ corner, width, height }, scores),
  ]),
  ...each(faces, (face, k) => [`jq_qwpzq/jq_qwpzq_ball${k + 1}.png`, image(80, 80, g => drawBall(g, face))]),
} satisfies Art
