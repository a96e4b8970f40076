import { type Art, each } from '../../../../art/drawing.ts'
import { emoji } from '../../../../art/figures.ts'
import { right, wrong } from '../../../../art/sound.ts'
import { pureKeys } from '../dots/field.ts'
import { hidden } from '../dots/shapes.art.ts'

export default {
  // Ducks that look left and right.
  ...each([false, true], (flip, k) => [
    `rh_sjdrh2/rh_sjdrh2_shape${k + 1}.png`,
    hidden(292, 309, pureKeys, (g, x, y) => emoji(g, 'duck', x, y, 260, { flip })),
  ]),
  'rh_sjdrh2/rh_sjdrh2_right.mp3': right(6),
  'rh_sjdrh2/rh_sjdrh2_wrong.mp3': wrong(6),
} satisfies Art
