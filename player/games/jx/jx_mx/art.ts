import { type Art, type Brush, each, type Point, sheet } from '../../../../art/drawing.ts'
import { inOneColour } from '../../../../art/figures.ts'
import { MAGENTA, pen } from '../erase/art.ts'

const SIDE = 500
/** By level: width of the lines, narrower than the pen. */
const widths = [26, 22, 18, 15, 12]

/** `along` goes from 0 to 1. A curve's x and y stay between -1 and 1, and it bends more with each level. */
const curves: ((level: number, along: number) => Point)[] = [
  (level, along) => around(along * (1.25 + 0.75 * level), 0.12 + 0.88 * along),
  (level, along) => around(along, 0.62 + 0.38 * Math.cos(2 * Math.PI * along * (level + 2))),
  (level, along) => [Math.sin(2 * Math.PI * along * (level + 1)), Math.sin(2 * Math.PI * along * level)],
  (level, along) => [2 * along - 1, 0.9 * Math.sin(Math.PI * along * (2 * level + 2))],
  (level, along) => star(2 * level + 3, along),
]

const around = (turns: number, far: number): Point => [
  far * Math.sin(2 * Math.PI * turns),
  -far * Math.cos(2 * Math.PI * turns),
]

/** A star drawn in one go: each line skips as many points as it can. */
function star(points: number, along: number): Point {
  const leap = (points - 1) / 2
  const corner = Math.floor(along * points)
  const [[x, y], [nextX, nextY]] = [corner, corner + 1].map(k => around((k * leap) / points, 1))
  const share = along * points - corner
  return [x + (nextX - x) * share, y + (nextY - y) * share]
}

function trace(g: Brush, width: number, curve: (along: number) => Point) {
  const reach = (SIDE - width) / 2 - 1
  g.lineWidth = width
  g.lineCap = g.lineJoin = 'round'
  g.beginPath()
  for (let k = 0; k <= 2520; k++) {
    const [x, y] = curve(k / 2520)
    g.lineTo(SIDE / 2 + reach * x, SIDE / 2 + reach * y)
  }
  g.stroke()
}

export default {
  ...each(widths, (width, k) => [
    `jx_mx/jxcj_mx_lv${k + 1}.png`,
    sheet(SIDE, SIDE, (g, { frame }) =>
      inOneColour(g, MAGENTA, on => trace(on, width, along => curves[frame](k + 1, along))),
    ),
  ]),
  'jx_mx/pen.png': pen('crayon'),
} satisfies Art
