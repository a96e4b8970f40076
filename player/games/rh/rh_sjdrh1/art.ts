import { type Art, type Brush, each } from '../../../../art/drawing.ts'
import { polygon } from '../../../../art/shapes.ts'
import { right, wrong } from '../../../../art/sound.ts'
import { darkKeys } from '../dots/field.ts'
import { hidden } from '../dots/shapes.art.ts'

/** A fish that swims to the left, turned clockwise by `turn` degrees. */
const fish = (turn: number) => (g: Brush, x: number, y: number) => {
  g.translate(x, y)
  g.rotate((turn * Math.PI) / 180)
  g.ellipse(-35, 0, 95, 68, 0, 0, 2 * Math.PI)
  g.fill()
  g.fill(
    polygon([
      [30, 0],
      [130, -85],
      [108, 0],
      [130, 85],
    ]),
  )
}

export default {
  // Fish that swim left, up, right and down.
  ...each([0, 90, 180, 270], (turn, k) => [
    `rh_sjdrh1/rh_sjdrh1_shape${k + 1}.png`,
    hidden(300, 320, darkKeys, fish(turn)),
  ]),
  'rh_sjdrh1/rh_sjdrh1_right.mp3': right(-3),
  'rh_sjdrh1/rh_sjdrh1_wrong.mp3': wrong(-3),
} satisfies Art
