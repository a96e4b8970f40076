import { type Brush, each, image, type Point } from '../../../../art/drawing.ts'
import { emoji, inOneColour, inTwoColours } from '../../../../art/figures.ts'
import { polygon } from '../../../../art/shapes.ts'
import { widened } from '../../../../art/sticker.ts'
import { darkKeys, type Keys } from './field.ts'

type Paint = (g: Brush, x: number, y: number) => void

/** A picture that dots hide, painted around its middle. Keep it broad: its edges are only as fine as the dots. */
export const hidden = (width: number, height: number, keys: Keys, paint: Paint) =>
  image(width, height, g => inTwoColours(g, keys.figure, keys.ground, g => paint(g, width / 2, height / 2)))

/** An arrow with a large head, since the dots leave nothing of it but its outline. */
export const arrow = (turn: number) => (g: Brush, x: number, y: number) => {
  g.translate(x, y)
  g.rotate((turn * Math.PI) / 180)
  g.fill(polygon(ARROW))
}

const ARROW: Point[] = [
  [0, -125],
  [115, 0],
  [42, 0],
  [42, 120],
  [-42, 120],
  [-42, 0],
  [-115, 0],
]

/** Emojis whose shapes the dots hide in two exercises. Their order gives the numbers in the frames' names. */
const figures = `
  star heart-suit crescent-moon house red-apple mushroom t-shirt bell evergreen-tree duck cloud
`
  .trim()
  .split(' ')

const [WIDTH, HEIGHT] = [292, 309]
const FIGURE = 240
const LINE = 7

export const exerciseShapes = each(figures, (name, k) => [
  `Shape${k + 1} instance 10000`,
  hidden(WIDTH, HEIGHT, darkKeys, (g, x, y) => emoji(g, name, x, y, FIGURE)),
])

/** `prefix` is "k" for the left eye, "kang" for the right one or both. */
export const outlines = (prefix: string, colour: string) =>
  each(figures, (name, k) => [
    `${prefix}${k + 1} instance 10000`,
    image(WIDTH, HEIGHT, g => inOneColour(g, colour, g => outline(g, name)), { scale: 2 }),
  ])

function outline(g: Brush, name: string) {
  const [x, y] = [WIDTH / 2, HEIGHT / 2]
  widened(g, name, x, y, FIGURE, LINE)
  g.globalCompositeOperation = 'destination-out'
  emoji(g, name, x, y, FIGURE)
}
