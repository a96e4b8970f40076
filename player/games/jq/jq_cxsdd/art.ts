import { panel } from '../../../../art/boards.ts'
import { colours } from '../../../../art/colours.ts'
import { type Art, type Brush, image, type Moment, sheet } from '../../../../art/drawing.ts'
import { emoji } from '../../../../art/figures.ts'
import { scene } from '../../../../art/scenes.ts'
import { arrow, box, disc, fill } from '../../../../art/shapes.ts'
import { text } from '../../../../art/text.ts'
import { scoreWord } from '../score-words.art.ts'
import { fullBar } from '../time-bar.art.ts'
import { card, cardPlace, scores, timeBar, title } from './measures.ts'

const gowns = [colours.red, colours.blue, colours.green, colours.purple, colours.orange, colours.teal]

/** Shows in which order to click, 1, 2, 3, and the words for the scores, above their numbers. */
function drawTitle(g: Brush, moment: Moment) {
  const [across, down] = title.middle
  g.translate(title.width / 2 - across, title.height / 2 - down)
  fill(g, box(-482, 22, 980, 168, 40), colours.purple, { rim: 4, rimColour: colours.white })
  for (const k of [0, 1, 2]) {
    const x = -415 + k * 106
    fill(g, disc(x, 106, 36), gowns[k], { rim: 4, rimColour: colours.white })
    text(g, String(k + 1), x, 106, 46, { colour: colours.white })
    if (k) fill(g, arrow(x - 53, 106, 14, 90), colours.yellow, { flat: true })
  }
  for (const word of ['level', 'right', 'score'] as const) {
    const [x] = scores[word]
    scoreWord(g, moment, word, [x, 84], 32, { colour: colours.white })
    g.fillStyle = 'rgba(20, 16, 60, 0.45)'
    g.fill(box(x - 54, 141, 108, 42, 21))
  }
}

/** The place of each card, and the bed of the time bar. */
function drawTable(g: Brush) {
  g.translate(512, 0)
  panel(g, -482, 198, 980, 566, { colour: '#c9d4ff', rim: colours.purple, radius: 40, border: 8 })
  g.fillStyle = '#aebdf7'
  for (let k = 0; k < 12; k++) {
    const [x, y] = cardPlace(k)
    g.fill(box(x - card.width / 2, y - card.height / 2, card.width, card.height, 26))
  }
  g.fill(box(...timeBar.corner, timeBar.width, timeBar.height, 10))
}

/** The number on a card, in one of six colours, which make it easier to remember. Frame 0 shows a question mark. */
const face = sheet(196, 130, (g, { frame }) => {
  // This point of the face lies on the card's middle.
  const [x, y] = [0.55 * 196, 0.54 * 130]
  const colour = gowns[frame % gowns.length]
  if (frame) text(g, String(frame), x, y, 92, { colour, rim: colours.white })
  else emoji(g, 'red-question-mark', x, y, 86)
})

export default {
  'jq_cxsdd/jq_cxsdd_stage.jpg': image(1920, 1080, g => scene(g, 'night', 1920, 1080)),
  'jq_cxsdd/jq_cxsdd_bg.png': image(1024, 768, drawTable, { scale: 2 }),
  'jq_cxsdd/jq_cxsdd_top.png': image(title.width, title.height, drawTitle, { scale: 2 }),
  'jq_cxsdd/jq_cxsdd_timeBar.png': fullBar(timeBar),
  'jq_cxsdd/jq_cxsdd_back.png': image(
    card.width,
    card.height,
    g => {
      fill(g, box(3, 3, 214, 164, 26), colours.yellow, { rim: 2 })
      fill(g, box(14, 14, 192, 142, 18), colours.cream, { flat: true })
    },
    { scale: 2 },
  ),
  'jq_cxsdd/jq_cxsdd_front.png': face,
} satisfies Art
