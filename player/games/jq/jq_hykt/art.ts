import { panel as drawPanel } from '../../../../art/boards.ts'
import { colours } from '../../../../art/colours.ts'
import { type Art, type Brush, image, sheet } from '../../../../art/drawing.ts'
import { emoji, inOneColour } from '../../../../art/figures.ts'
import { box, disc, fill } from '../../../../art/shapes.ts'
import { right, wrong } from '../../../../art/sound.ts'
import { text } from '../../../../art/text.ts'
import { scorePanel } from '../score-words.art.ts'
import { tallStage } from '../stages.art.ts'
import { hub, panel, scores, target } from './measures.ts'

/** A turntable for the symbols, and a frame for the one that is looked for. */
function drawBoard(g: Brush) {
  g.translate(512, 0)
  fill(g, box(-400, 124, 800, 600, 50), '#fff8e6', { rim: 8, rimColour: colours.teal })
  const [x, y] = hub
  fill(g, disc(x, y, 174), colours.sky, { rim: 5 })
  fill(g, disc(x, y, 160), '#f4fbff', { flat: true })
  fill(g, disc(x, y, 9), colours.teal, { flat: true })
  const [left, top] = target
  fill(g, box(left - 104, top - 104, 208, 208, 34), colours.white, { rim: 7, rimColour: colours.orange })
  drawPanel(g, -420, 40, 880, 64, { rim: colours.teal, radius: 30, border: 6 })
}

const figures = (width: number, height: number, names: string[], size: number) =>
  sheet(width, height, (g, { frame }) => emoji(g, names[frame], width / 2, height / 2, size))

/** Thin symbols lie on a tile, so that a press between their strokes counts too. */
const onTile = (width: number, height: number, paint: (g: Brush, frame: number) => void) =>
  sheet(width, height, (g, { frame }) => {
    fill(g, box(4, 4, width - 8, height - 8, 20), colours.white, { rim: 3, rimColour: colours.sky })
    paint(g, frame)
  })

const vehicles = ['sailboat', 'airplane', 'automobile', 'bicycle']
const letters = ['F', 'J', 'R', 'G']

export default {
  'jq_hykt/jq_hykt_stage_{ratio}.jpg': tallStage('beach'),
  'jq_hykt/jq_hykt_bg.png': image(1024, 768, drawBoard, { scale: 2 }),
  'jq_hykt/jq_hykt_top.png': scorePanel(panel, scores),
  'jq_hykt/jq_hykt_1.png': figures(148, 104, ['cat-face', 'dog-face', 'frog', 'pig-face'], 102),
  'jq_hykt/jq_hykt_2.png': figures(114, 109, ['pineapple', 'banana', 'grapes', 'strawberry'], 106),
  'jq_hykt/jq_hykt_3.png': figures(116, 119, vehicles, 112),
  // The vehicles again, in one colour.
  'jq_hykt/jq_hykt_3_1.png': onTile(105, 114, (g, frame) =>
    inOneColour(g, colours.ink, own => emoji(own, vehicles[frame], 52, 57, 88)),
  ),
  // The letters are white on a disc here, and thin and blue in the next sheet.
  'jq_hykt/jq_hykt_4.png': sheet(133, 125, (g, { frame }) => {
    fill(g, disc(66, 62, 58), colours.purple, { rim: 3 })
    text(g, letters[frame], 66, 62, 88, { colour: colours.white })
  }),
  'jq_hykt/jq_hykt_4_1.png': onTile(120, 118, (g, frame) =>
    text(g, letters[frame], 60, 59, 104, { colour: colours.blue, bold: false }),
  ),
  'jq_hykt/jq_hykt_5.png': figures(147, 184, ['duck', 'penguin', 'flamingo', 'peacock', 'parrot'], 144),
  'jq_hykt/jq_hykt_correct.mp3': right(7),
  'jq_hykt/jq_hykt_wrong.mp3': wrong(6),
} satisfies Art
