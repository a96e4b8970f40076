import { panel as drawPanel } from '../../../../art/boards.ts'
import { colours } from '../../../../art/colours.ts'
import { type Art, type Brush, image } from '../../../../art/drawing.ts'
import { emoji } from '../../../../art/figures.ts'
import { scene } from '../../../../art/scenes.ts'
import { box, fill } from '../../../../art/shapes.ts'
import { right, wrong } from '../../../../art/sound.ts'
import { text } from '../../../../art/text.ts'
import { board, panel, wanted } from './measures.ts'

/** As on an eye chart: strokes and gaps are equally wide. */
const letterE = (colour: string) => (g: Brush) => {
  g.fillStyle = colour
  g.fillRect(0, 0, 100, 20)
  g.fillRect(0, 40, 100, 20)
  g.fillRect(0, 80, 100, 20)
  g.fillRect(0, 0, 20, 100)
}

export default {
  'jq_zezb/jq_zezb_stage.png': image(1365, 768, g => scene(g, 'meadow', 1365, 768), {
    scale: 1080 / 768,
    fewColours: true,
  }),
  'jq_zezb/jq_zezb_bg.png': image(
    1024,
    768,
    g =>
      fill(g, box(512 + board.left - 16, board.top - 16, board.side + 32, board.side + 32, 20), colours.wood, {
        rim: 4,
      }),
    { scale: 2 },
  ),
  'jq_zezb/jq_zezb_top.png': image(
    panel.width,
    panel.height,
    g => {
      const [x, y] = [wanted[0] - panel.middle[0] + panel.width / 2, wanted[1] - panel.middle[1] + panel.height / 2]
      drawPanel(g, 0, 0, panel.width, panel.height, { rim: colours.orange, radius: 28, border: 7 })
      emoji(g, 'magnifying-glass-tilted-left', panel.width / 2, 72, 96)
      text(g, '找', panel.width / 2, 154, 40)
      fill(g, box(x - 36, y - 36, 72, 72, 16), colours.white, { rim: 2, rimColour: colours.orange })
    },
    { scale: 2 },
  ),
  'jq_zezb/jq_zezb_e.png': image(100, 100, letterE(colours.ink)),
  'jq_zezb/jq_zezb_white.png': image(100, 100, letterE('#ffffff')),
  'jq_zezb/jq_zezb_correct.mp3': right(3),
  'jq_zezb/jq_zezb_wrong.mp3': wrong(4),
} satisfies Art
