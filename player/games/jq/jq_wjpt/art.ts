import { Path2D } from '@napi-rs/canvas'
import { panel } from '../../../../art/boards.ts'
import { colours } from '../../../../art/colours.ts'
import { crowd, type ThemeName } from '../../../../art/crowd.ts'
import { type Art, type Brush, each, image, type Moment, sheet } from '../../../../art/drawing.ts'
import { right } from '../../../../art/sound.ts'
import { scorePanel } from '../score-words.art.ts'
import { tallStage } from '../stages.art.ts'
import { scores } from './measures.ts'
import { picture, pieces } from './pieces.ts'

/** By precision. */
const pictures: ThemeName[] = ['farm', 'sea', 'playroom', 'town', 'market']

const words = scorePanel({ corner: [-512, 0], width: 1024, height: 64 }, scores)

/** A board for the picture, and beside it one for the heap of pieces. */
function drawBoard(g: Brush, moment: Moment) {
  const { x, y, width, height } = picture
  panel(g, 40, 4, 670, 54, { rim: colours.orange, radius: 27, border: 5 })
  words.paint(g, moment)
  panel(g, x - 8, y - 8, width + 16, height + 16, { rim: colours.orange, radius: 12, border: 5 })
  panel(g, 764, y - 8, 252, height + 16, { colour: '#fff0cc', rim: colours.orange, radius: 26, border: 5 })
}

type Paint = (g: Brush, outline: Path2D) => void

/** A file of this `kind` for each piece. Its size is the same in all kinds, so they lie exactly over each other. */
const ofPieces = (kind: string, paint: Paint) =>
  each(pieces, ({ left, top, width, height, outline }, i) => [
    `jq_wjpt/jq_wjpt_${kind}${i + 1}.png`,
    image(
      width,
      height,
      g => {
        g.translate(-left, -top)
        paint(g, new Path2D(outline))
      },
      { scale: 2 },
    ),
  ])

const fillWith =
  (colour: string): Paint =>
  (g, outline) => {
    g.fillStyle = colour
    g.fill(outline)
  }

/** A line along the inside of the outline. */
const line =
  (colour: string, width: number): Paint =>
  (g, outline) => {
    g.clip(outline)
    g.strokeStyle = colour
    g.lineWidth = 2 * width
    g.stroke(outline)
  }

export default {
  'jq_wjpt/jq_wjpt_stage_{ratio}.png': tallStage('meadow'),
  'jq_wjpt/jq_wjpt_bg.png': image(1024, 768, drawBoard, { scale: 2 }),
  'jq_wjpt/jq_wjpt_bg.jpg': sheet(picture.width, picture.height, (g, { frame }) =>
    crowd(g, pictures[frame], picture.width, picture.height, { seed: frame + 90, sizes: [38, 100] }),
  ),
  ...ofPieces('grey', (g, outline) => {
    // A cover is drawn a little beyond its own edge, so that the picture doesn't show between two covers.
    g.strokeStyle = '#7a829a'
    g.lineWidth = 3
    g.stroke(outline)
    fillWith('#b9bfcc')(g, outline)
    line('#7a829a', 2)(g, outline)
  }),
  ...ofPieces('black', line(colours.ink, 1.5)),
  ...ofPieces('mask', fillWith('#000000')),
  'jq_wjpt/jq_wjpt_right.mp3': right(),
} satisfies Art
