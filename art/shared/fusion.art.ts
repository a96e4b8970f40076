import { colours } from '../colours.ts'
import { type Art, type Brush, image } from '../drawing.ts'
import { cross, disc, fill, tick } from '../shapes.ts'

/**
 * A lamp that answers in the corner. Both eyes must see it through red/blue glasses: on a magenta page only green and
 * black stand out for both, on a dark one white.
 */
const lamp = (plate: string, paint: (g: Brush) => void) =>
  image(72, 72, g => {
    fill(g, disc(36, 36, 33), plate, { flat: true, rim: 2, rimColour: colours.white })
    paint(g)
  })

export default {
  'img/rh_common_right_light.png': lamp('#008a2e', g => tick(g, 36, 36, 30, colours.white)),
  'img/rh_common_wrong_light.png': lamp('#101010', g => cross(g, 36, 36, 32, colours.white)),
  'img/rh_common_right_dark.png': lamp(colours.white, g => tick(g, 36, 36, 32, '#00802b')),
  'img/rh_common_wrong_dark.png': lamp(colours.white, g => cross(g, 36, 36, 34, '#101010')),
  // Lies over the pairs to be pressed. It's transparent, since any colour on them would reach the wrong eye.
  'img/rh_common_mask.png': image(10, 10, () => {}),
} satisfies Art
