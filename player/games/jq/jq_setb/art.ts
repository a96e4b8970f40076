import { panel } from '../../../../art/boards.ts'
import { colours } from '../../../../art/colours.ts'
import { type Art, type Brush, image } from '../../../../art/drawing.ts'
import { emoji } from '../../../../art/figures.ts'
import { box, disc, fill } from '../../../../art/shapes.ts'
import { click, wrong } from '../../../../art/sound.ts'
import { text } from '../../../../art/text.ts'
import { scorePanel } from '../score-words.art.ts'
import { wideStage } from '../stages.art.ts'
import { corner, scores } from './measures.ts'

/** Panels for the numbers and for the table. */
function drawBoards(g: Brush) {
  panel(g, -232, 26, 708, 58, { rim: colours.orange, radius: 28, border: 6 })
  panel(g, -424, 92, 612, 584, { rim: colours.orange, radius: 44, border: 12 })
  drawOwl(g)
}

/** An owl that says 1, 2, 3, so that the patient sees where to begin. */
function drawOwl(g: Brush) {
  fill(g, disc(275, 388, 14), colours.white, { flat: true })
  fill(g, box(213, 250, 286, 110, 50), colours.white, { flat: true })
  for (const k of [0, 1, 2]) text(g, String(k + 1), 275 + k * 80, 305, 62, { colour: colours.ink })
  emoji(g, 'owl', 350, 530, 230)
}

export default {
  'jq_setb/jq_setb_bg_{ratio}.png': wideStage('beach', 1.87, drawBoards),
  'jq_setb/jq_setb_top.png': scorePanel({ corner, width: 700, height: 32 }, scores),
  'jq_setb/jq_setb_board.png': image(300, 100, g => panel(g, 0, 0, 300, 100, { radius: 40 }), { scale: 2 }),
  'jq_setb/jq_setb_click.mp3': click(),
  'jq_setb/jq_setb_error.mp3': wrong(),
} satisfies Art
