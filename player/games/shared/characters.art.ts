import { colours } from '../../../art/colours.ts'
import { atlas, type Brush, image } from '../../../art/drawing.ts'
import '../../../art/text.ts'

const SIDE = 200
/** How much more a character may be stretched across than down. */
const WIDEST = 1.6

/** Heavy characters that fill their frames, since they must be read when they're faint or cut out of noise. */
export const characters = (all: Iterable<string>) =>
  atlas(Object.fromEntries([...all].map(one => [one, image(SIDE, SIDE, g => character(g, one))])))

function character(g: Brush, one: string) {
  g.font = `900 ${SIDE}px "Noto Sans SC"`
  g.fillStyle = colours.white
  const box = g.measureText(one)
  const [left, right] = [-box.actualBoundingBoxLeft, box.actualBoundingBoxRight]
  const down = SIDE / (box.actualBoundingBoxAscent + box.actualBoundingBoxDescent)
  const across = Math.min(SIDE / (right - left), WIDEST * down)
  g.translate(SIDE / 2, 0)
  g.scale(across, down)
  g.fillText(one, -(left + right) / 2, box.actualBoundingBoxAscent)
}
