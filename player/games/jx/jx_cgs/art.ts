import { colours, shade } from '../../../../art/colours.ts'
import { type Art, type Brush, each, image, type Point, sheet } from '../../../../art/drawing.ts'
import { emoji } from '../../../../art/figures.ts'
import { outlines } from '../../../../art/outlines.ts'
import { disc, fill, polygon } from '../../../../art/shapes.ts'
import { right, wrong } from '../../../../art/sound.ts'
import { band, winding } from '../../../../art/winding.ts'

/** Half the body's thickness in design pixels, with the rims that set it off from any pattern. */
const BODY = 7
/** The head's radius in design pixels, with its rims. */
const HEAD = 10

const zigzag = (every: number, heights: number[]) => heights.map((y, k): Point => [HEAD + k * every, HEAD + y])

/**
 * A snake for each precision, by the points where it bends, from head to tail. All snakes are higher than the slit, so
 * they must wind through it. Walls get thicker with each precision, and only flatter bends fit through them.
 */
const snakes = [
  { bends: zigzag(75, [0, 172, 0, 172, 0]), bend: 60, colour: colours.green },
  { bends: zigzag(118, [140, 0, 140, 0]), bend: 45, colour: colours.orange },
  { bends: zigzag(124, [0, 74, 0, 74]), bend: 50, colour: colours.teal },
  { bends: zigzag(186, [84, 0, 84]), bend: 60, colour: colours.purple },
  { bends: zigzag(124, [42, 0, 42, 84]), bend: 50, colour: colours.blue },
].map(({ bends, bend, colour }) => ({ line: winding(bends, bend), colour }))

const around = ([x, y]: Point, radius: number) =>
  Array.from({ length: 16 }, (_, k): Point => {
    const angle = (k * Math.PI) / 8
    return [x + radius * Math.cos(angle), y + radius * Math.sin(angle)]
  })

/** Body, head and end of the tail, all smaller by a rim of this width. */
const partsOf = (line: Point[], rim = 0) => [
  band(
    line,
    () => rim - BODY,
    () => BODY - rim,
  ),
  around(line[0], HEAD - rim),
  around(line.at(-1)!, BODY - rim),
]

function paintSnake(g: Brush, line: Point[], colour: string) {
  for (const [rim, paint] of [
    [0, colours.ink],
    [1.2, colours.white],
    [2.6, colour],
  ] as const)
    for (const part of partsOf(line, rim)) fill(g, polygon(part), paint, { flat: true })
  g.strokeStyle = shade(colour, -0.45)
  g.lineWidth = 3
  g.setLineDash([5, 7])
  g.stroke(polygon([...line, ...[...line].reverse()]))
  g.setLineDash([])
  const [[x, y], [nextX, nextY]] = line
  g.translate(x, y)
  g.rotate(Math.atan2(nextY - y, nextX - x))
  for (const side of [-4, 4]) {
    fill(g, disc(-1, side, 3), colours.white, { flat: true })
    fill(g, disc(-2, side, 1.7), colours.ink, { flat: true })
  }
}

const farthest = (line: Point[], axis: 0 | 1) => Math.max(...line.map(point => point[axis]))

const sadFaces = ['crying-face', 'disappointed-face', 'worried-face', 'pleading-face']

export default {
  ...each(snakes, ({ line, colour }, k) => [
    `jx_cgs/jx_cgs2_${k + 1}.png`,
    image(farthest(line, 0) + BODY, farthest(line, 1) + HEAD, g => paintSnake(g, line, colour), { scale: 2 }),
  ]),
  'jx_cgs/jx_cgs2.json': outlines(
    Object.fromEntries(snakes.map(({ line }, k) => [`jx_cgs${k + 1}`, partsOf(line)])),
    2,
  ),
  'jx_cgs/unhappy.png': sheet(128, 128, (g, { frame }) => emoji(g, sadFaces[frame], 64, 64, 120)),
  'jx_cgs/right.mp3': right(2),
  'jx_cgs/wrong.mp3': wrong(2),
} satisfies Art
