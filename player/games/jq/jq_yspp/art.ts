import { panel } from '../../../../art/boards.ts'
import { colours, shade } from '../../../../art/colours.ts'
import { type Art, type Brush, image, type Moment } from '../../../../art/drawing.ts'
import { emoji } from '../../../../art/figures.ts'
import { scene } from '../../../../art/scenes.ts'
import { arrow, box, cross, disc, fill, tick } from '../../../../art/shapes.ts'
import { right, wrong } from '../../../../art/sound.ts'
import { text } from '../../../../art/text.ts'
import { answerButton } from '../answer-buttons.art.ts'
import { ground } from './colour-words.ts'

/** The board says what counts: of the left word its meaning, of the right one its colour. */
function drawBoard(g: Brush, { lang }: Moment) {
  panel(g, 0, 0, 460, 500, { rim: colours.purple, radius: 40, border: 8 })
  fill(g, box(30, 232, 400, 124, 22), ground, { flat: true })
  const heads = [
    { x: 134, icon: 'open-book', words: '意思' },
    { x: 328, icon: 'artist-palette', words: lang === 'tw' ? '顏色' : '颜色' },
  ]
  for (const { x, icon, words } of heads) {
    emoji(g, icon, x, 64, 70)
    text(g, words, x, 122, 30)
  }
  text(g, '= ?', 231, 84, 44)
}

const arrowKey = (turn: number) =>
  image(
    28,
    28,
    g => {
      fill(g, disc(14, 14, 13), colours.blue, { flat: true })
      fill(g, arrow(14, 14, 9, turn), colours.white, { flat: true })
    },
    { scale: 2 },
  )

export default {
  'jq_yspp/jq_yspp_bg_{ratio}.png': image(1365, 768, g => scene(g, 'meadow', 1365, 768), { fewColours: true }),
  'jq_yspp/jq_yspp_board.png': image(460, 500, drawBoard, { scale: 2 }),
  'jq_yspp/jq_yspp_time.png': image(
    164,
    50,
    g => {
      fill(g, box(0, 0, 164, 50, 24), '#35507a', { flat: true })
      emoji(g, 'alarm-clock', 28, 25, 34)
    },
    { scale: 2 },
  ),
  'jq_yspp/jq_yspp_dot.png': image(8, 8, g => fill(g, disc(4, 4, 4), shade(colours.purple, 0.3), { flat: true }), {
    scale: 2,
  }),
  'jq_yspp/jq_yspp_left.png': arrowKey(270),
  'jq_yspp/jq_yspp_right.png': arrowKey(90),
  'jq_yspp/jq_yspp_yes.png': answerButton('yes'),
  'jq_yspp/jq_yspp_no.png': answerButton('no'),
  'jq_yspp/jq_yspp_tick.png': image(90, 90, g => tick(g, 45, 45, 54), { scale: 2 }),
  'jq_yspp/jq_yspp_cross.png': image(90, 90, g => cross(g, 45, 45, 54), { scale: 2 }),
  'jq_yspp/jq_yspp_correct.mp3': right(4),
  'jq_yspp/jq_yspp_wrong.mp3': wrong(3),
} satisfies Art
