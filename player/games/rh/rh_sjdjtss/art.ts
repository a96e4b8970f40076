import { type Art, each } from '../../../../art/drawing.ts'
import { emoji } from '../../../../art/figures.ts'
import { pureKeys } from '../dots/field.ts'
import { hidden } from '../dots/shapes.art.ts'

export default each(['heart-suit', 'star'], (name, k) => [
  `rh_sjdjtss/rh_sjdjtss_shape${k + 1}.png`,
  hidden(292, 309, pureKeys, (g, x, y) => emoji(g, name, x, y, 250)),
]) satisfies Art
