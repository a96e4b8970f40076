import { panel } from '../../../../art/boards.ts'
import { colours } from '../../../../art/colours.ts'
import { type Art, type Brush, image } from '../../../../art/drawing.ts'
import { emoji } from '../../../../art/figures.ts'
import { scene } from '../../../../art/scenes.ts'
import { box, disc, fill } from '../../../../art/shapes.ts'
import { click, wrong } from '../../../../art/sound.ts'
import { text } from '../../../../art/text.ts'
import { scorePanel } from '../score-words.ts'
import { corner, scores } from './panel.ts'

const [width, height] = [1915, 1576]

/** The screen shows the middle of it, 768 high. There places are counted as in the game. */
function drawStage(g: Brush) {
  g.fillStyle = '#58b7ff'
  g.fillRect(0, 0, width, height)
  g.translate(0, (height - 768) / 2)
  scene(g, 'beach', width, 768)
  g.translate(width / 2, 0)
  panel(g, -232, 26, 726, 58, { rim: colours.orange, radius: 28, border: 6 })
  panel(g, -424, 92, 612, 584, { rim: colours.orange, radius: 44, border: 12 })
  drawOwl(g)
}

/** Says where to begin. */
function drawOwl(g: Brush) {
  fill(g, disc(275, 388, 14), colours.white, { flat: true })
  fill(g, box(213, 250, 286, 110, 50), colours.white, { flat: true })
  for (const k of [0, 1, 2]) text(g, String(k + 1), 275 + k * 80, 305, 62, { colour: colours.ink })
  emoji(g, 'owl', 350, 530, 230)
}

export default {
  'jq_setb/jq_setb_bg_{ratio}.png': image(width, height, drawStage, { fewColours: true }),
  'jq_setb/jq_setb_top.png': scorePanel({ corner, width: 700, height: 32 }, scores),
  'jq_setb/jq_setb_board.png': image(300, 100, g => panel(g, 0, 0, 300, 100, { radius: 40 }), { scale: 2 }),
  'jq_setb/jq_setb_click.mp3': click(),
  'jq_setb/jq_setb_error.mp3': wrong(),
} satisfies Art
