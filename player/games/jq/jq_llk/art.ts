import { panel } from '../../../../art/boards.ts'
import { colours } from '../../../../art/colours.ts'
import { type Art, type Brush, each, image } from '../../../../art/drawing.ts'
import { emoji } from '../../../../art/figures.ts'
import { coin } from '../../../../art/sound.ts'
import { drawBoard } from '../picture-match.art.ts'
import { scorePanel } from '../score-words.art.ts'
import { tallStage } from '../stages.art.ts'
import { board, corner, scores } from './measures.ts'

/** Each has an outline of its own, for patients who confuse colours. */
const fruits = ['strawberry', 'banana', 'grapes', 'watermelon', 'pineapple', 'coconut', 'pear']

/** A crate with a place for each fruit, and a panel for the numbers. */
function drawCrate(g: Brush) {
  g.translate(512, 0)
  drawBoard(g, board, '#f8e7c4', ['#f3dcb0', '#fff9ea'])
  const [left, top] = corner
  panel(g, left - 8, top - 7, 484 - left, 56, { rim: colours.wood, radius: 26, border: 5 })
}

export default {
  'jq_llk/jq_llk_stage_{ratio}.png': tallStage('farm'),
  'jq_llk/jq_llk_bg.png': image(1024, 768, drawCrate, { scale: 2 }),
  // `rest` has up to four digits, which need more room.
  'jq_llk/jq_llk_top.png': scorePanel(
    { corner, width: 720, height: 42, size: 20 },
    { ...scores, rest: [scores.rest[0] - 18, scores.rest[1]] },
  ),
  ...each(fruits, (name, k) => [`jq_llk/jq_llk_fruit${k + 1}.png`, image(130, 130, g => emoji(g, name, 65, 65, 122))]),
  'jq_llk/jq_llk_success.mp3': coin(-2),
} satisfies Art
