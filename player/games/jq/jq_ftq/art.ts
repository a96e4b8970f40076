import { panel } from '../../../../art/boards.ts'
import { colours, shade } from '../../../../art/colours.ts'
import { type Art, type Brush, image, sheet } from '../../../../art/drawing.ts'
import { emoji } from '../../../../art/figures.ts'
import { ball, box, fill } from '../../../../art/shapes.ts'
import { click, pop, wrong } from '../../../../art/sound.ts'
import { scorePanel } from '../score-words.art.ts'
import { tallStage } from '../stages.art.ts'
import { corner, field, scores } from './measures.ts'

/** The field is dark, so that the ball and all bricks stand out, and has no floor. */
function drawField(g: Brush) {
  g.translate(512, 0)
  const { left, right, top } = field
  const width = right - left
  g.fillStyle = colours.wood
  g.fill(box(left - 16, top - 16, width + 32, 640, 20))
  const night = g.createLinearGradient(0, top, 0, 768)
  night.addColorStop(0, '#23305f')
  night.addColorStop(1, '#34508c')
  g.fillStyle = night
  g.fillRect(left, top, width, 600)
  panel(g, -236, 18, 712, 66, { rim: colours.teal, radius: 28, border: 6 })
  emoji(g, 'construction-worker', 350, 688, 170)
  emoji(g, 'brick', 458, 718, 100)
}

const looks = [
  colours.red,
  colours.orange,
  colours.yellow,
  colours.lime,
  colours.green,
  colours.sky,
  colours.blue,
  colours.purple,
  colours.pink,
]

function drawBrick(g: Brush, colour: string) {
  fill(g, box(2, 2, 114, 27, 6), colour, { rim: 2, rimColour: shade(colour, -0.55) })
  g.fillStyle = 'rgba(255, 255, 255, 0.4)'
  g.fill(box(8, 5, 102, 6, 3))
}

export default {
  'jq_ftq/jq_ftq_stage_{ratio}.png': tallStage('city'),
  'jq_ftq/jq_ftq_bg.png': image(1024, 768, drawField, { scale: 2 }),
  'jq_ftq/jq_ftq_range.png': scorePanel({ corner, width: 650, height: 32 }, scores),
  'jq_ftq/jq_ftq_stick.png': image(200, 36, g =>
    fill(g, box(3, 3, 194, 30, 14), colours.yellow, { rim: 3, rimColour: colours.ink }),
  ),
  'jq_ftq/jq_ftq_ball.png': image(36, 36, g => ball(g, 18, 18, 18, colours.white)),
  'jq_ftq/jq_ftq_block.png': sheet(118, 31, (g, { frame }) => drawBrick(g, looks[frame])),
  'jq_ftq/jq_ftq_return.mp3': click(-5),
  'jq_ftq/jq_ftq_destroy.mp3': pop(4),
  'jq_ftq/jq_ftq_error.mp3': wrong(-1),
} satisfies Art
