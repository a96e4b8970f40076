import { Path2D } from '@napi-rs/canvas'
import { panel } from '../../../../art/boards.ts'
import { colours } from '../../../../art/colours.ts'
import { crowd, type ThemeName } from '../../../../art/crowd.ts'
import { type Art, type Brush, each, image, sheet } from '../../../../art/drawing.ts'
import { emoji } from '../../../../art/figures.ts'
import { right, wrong } from '../../../../art/sound.ts'
import { text } from '../../../../art/text.ts'
import { scorePanel } from '../score-words.art.ts'
import { wideStage } from '../stages.art.ts'
import { corner, model, scores } from './measures.ts'
import { photo, piecesOf } from './pieces.ts'

/** By precision: the files of the shapes are this many times smaller than those of other art. */
const ratios = [3.18, 3.2, 3.22, 3.23, 3.2]

const photos: ThemeName[] = [
  ...(['meadow', 'sea', 'town', 'playroom', 'space', 'farm', 'beach', 'picnic', 'savanna'] as const),
  ...(['snow', 'forest', 'market', 'night', 'sea', 'town', 'playroom', 'forest'] as const),
]

/** Panels for the scores, the board and the heap of pieces, and a frame for the small photo. */
function drawBoard(g: Brush) {
  g.translate(512, 0)
  panel(g, -238, 24, 660, 60, { rim: colours.orange, radius: 30, border: 5 })
  panel(g, -500, 104, 698, 616, { colour: '#fff0cc', rim: colours.orange, radius: 34, border: 7 })
  panel(g, 206, 104, 306, 616, { colour: '#fff0cc', rim: colours.orange, radius: 34, border: 7 })
  const { x, y, width, height } = model
  panel(g, x - 6, y - 6, width + 12, height + 12, { rim: colours.brown, radius: 6, border: 4 })
}

const shapes = ratios.flatMap((ratio, k) =>
  piecesOf(k + 1).map((piece, n) => ({ piece, ratio, name: `${k + 1}_${n}` })),
)

export default {
  'jq_pt/jq_pt_stage.png': wideStage('forest', 1.88),
  'jq_pt/jq_pt_bg.png': image(1024, 768, drawBoard, { scale: 2 }),
  'jq_pt/jq_pt_text.png': scorePanel({ corner, width: 640, height: 36 }, scores),
  'jq_pt/jq_pt_show.png': image(104, 44, (g, { lang }) => text(g, lang === 'tw' ? '樣圖' : '样图', 52, 22, 28), {
    scale: 2,
  }),
  'jq_pt/jq_pt_select1.png': image(
    190,
    38,
    (g, { lang }) => {
      emoji(g, 'backhand-index-pointing-down', 18, 19, 32)
      text(g, lang === 'tw' ? '選一張圖片' : '选一张图片', 112, 19, 28, { width: 146 })
    },
    { scale: 2 },
  ),
  'jq_pt/jq_pt_select2.png': image(160, 50, g => emoji(g, 'puzzle-piece', 80, 25, 48), { scale: 2 }),
  // The game loads this picture, but never shows it.
  'jq_pt/jq_pt_alpha.png': image(8, 8, () => {}),
  ...each(shapes, ({ piece: { left, top, width, height, outline }, ratio, name }) => [
    `jq_pt/jq_pt_type${name}.png`,
    image(
      width,
      height,
      g => {
        g.translate(-left, -top)
        g.fillStyle = colours.ink
        g.fill(new Path2D(outline))
      },
      { scale: 2 / ratio },
    ),
  ]),
  ...each([0, 6, 12], (first, k) => [
    `jq_pt/jq_pt_photos${k + 1}.jpg`,
    sheet(photo.width, photo.height, (g, { frame }) =>
      crowd(g, photos[first + frame], photo.width, photo.height, { seed: first + frame + 60, sizes: [38, 92] }),
    ),
  ]),
  'jq_pt/jq_pt_right.mp3': right(),
  'jq_pt/jq_pt_wrong.mp3': wrong(),
} satisfies Art
