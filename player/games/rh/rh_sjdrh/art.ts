import { type Art, each } from '../../../../art/drawing.ts'
import { emoji } from '../../../../art/figures.ts'
import { right, wrong } from '../../../../art/sound.ts'
import { pureKeys } from '../dots/field.ts'
import { arrow, hidden } from '../dots/shapes.art.ts'

const file = (n: number) => `rh_sjdrh/rh_sjdrh_shape${n}.png`

export default {
  // Arrows that point left and right.
  ...each([270, 90], (turn, k) => [file(k + 1), hidden(300, 300, pureKeys, arrow(turn))]),
  ...each(['left', 'right'], (way, k) => [
    file(k + 3),
    hidden(300, 300, pureKeys, (g, x, y) => emoji(g, `backhand-index-pointing-${way}`, x, y, 260)),
  ]),
  'rh_sjdrh/rh_sjdrh_right.mp3': right(-1),
  'rh_sjdrh/rh_sjdrh_wrong.mp3': wrong(-1),
} satisfies Art
