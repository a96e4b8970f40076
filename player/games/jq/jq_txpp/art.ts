import { panel } from '../../../../art/boards.ts'
import { colours } from '../../../../art/colours.ts'
import { type Art, atlas, type Brush, each, image } from '../../../../art/drawing.ts'
import { emoji, inOneColour } from '../../../../art/figures.ts'
import { progress, swing } from '../../../../art/motion.ts'
import { box, fill } from '../../../../art/shapes.ts'
import { right, wrong } from '../../../../art/sound.ts'
import { scorePanel } from '../score-words.art.ts'
import { tallStage } from '../stages.art.ts'
import { cats, idle, smile } from './cats.ts'
import { corner, scores } from './measures.ts'

/** A wall for the shadows, and a basket for the cats. */
function drawRoom(g: Brush) {
  g.translate(512, 0)
  fill(g, box(-506, 116, 642, 580, 36), '#f6ead2', { rim: 6, rimColour: colours.wood })
  fill(g, box(148, 214, 356, 482, 60), '#e0a562', { rim: 6, rimColour: colours.wood })
  fill(g, box(166, 232, 320, 446, 46), '#fbe3bd', { flat: true })
  panel(g, corner[0] - 14, 112, 214, 116, { rim: colours.orange, radius: 26, border: 6 })
}

/** The cat sways, and on its last frames it laughs. */
function drawCat(g: Brush, thing: string, frame: number) {
  const laughs = frame >= idle
  const t = laughs ? 0 : frame / idle
  g.translate(80, 154)
  g.rotate(0.07 * Math.sin(2 * Math.PI * t))
  const lift = laughs ? -6 * swing(progress(frame, idle, idle + smile)) : 0
  emoji(g, thing, 0, -116 + lift, 68)
  emoji(g, laughs ? 'grinning-cat-with-smiling-eyes' : 'cat-face', 0, -48 + lift, 96)
}

const frames = (paint: (g: Brush, frame: number) => void) =>
  atlas(
    each(Array(idle + smile).keys(), frame => [
      `cat${`${frame}`.padStart(4, '0')}`,
      image(160, 160, g => paint(g, frame)),
    ]),
  )

export default {
  'jq_txpp/jq_txpp_stage_{ratio}.png': tallStage('city'),
  'jq_txpp/jq_txpp_bg.png': image(1024, 768, drawRoom, { scale: 2 }),
  'jq_txpp/jq_txpp_top.png': scorePanel({ corner, width: 190, height: 96, size: 17 }, scores),
  ...each(cats, (thing, k) => [`jq_txpp/catWhite${k + 1}.png`, frames((g, frame) => drawCat(g, thing, frame))]),
  ...each(cats, (thing, k) => [
    `jq_txpp/catBlack${k + 1}.png`,
    frames((g, frame) => inOneColour(g, '#8d8798', own => drawCat(own, thing, frame))),
  ]),
  'jq_txpp/jq_txpp_right.mp3': right(9),
  'jq_txpp/jq_txpp_wrong.mp3': wrong(7),
} satisfies Art
