import { type Art, each } from '../../../../art/drawing.ts'
import { right, wrong } from '../../../../art/sound.ts'
import { darkKeys } from '../dots/field.ts'
import { arrow, hidden } from '../dots/shapes.art.ts'

export default {
  // Arrows that point left, up, right and down.
  ...each([270, 0, 90, 180], (turn, k) => [
    `rh_pdfx/rh_pdfx_shape${k + 1}.png`,
    hidden(300, 300, darkKeys, arrow(turn)),
  ]),
  'rh_pdfx/rh_pdfx_right.mp3': right(0),
  'rh_pdfx/rh_pdfx_wrong.mp3': wrong(0),
} satisfies Art
