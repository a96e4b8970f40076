import type { Path2D } from '@napi-rs/canvas'
import { colours, eyeBlue, eyeRed, shade } from '../../../../art/colours.ts'
import { type Art, type Brush, each, image } from '../../../../art/drawing.ts'
import { inOneColour } from '../../../../art/figures.ts'
import { box, diamond, disc, fill, heart, polygon, star } from '../../../../art/shapes.ts'
import { coin, wrong } from '../../../../art/sound.ts'
import { sticker } from '../../../../art/sticker.ts'
import { nightScene } from '../pictures.art.ts'
import { sizes } from './measures.ts'

const SIZE = 65
const MIDDLE = SIZE / 2

const plus = () => {
  const shape = box(MIDDLE - 6, 13, 12, 39, 3)
  shape.addPath(box(13, MIDDLE - 6, 39, 12, 3))
  return shape
}

const triangle = polygon([
  [MIDDLE, 11],
  [53, 46],
  [12, 46],
])

/** Where all balls have one colour, only their signs tell them apart. */
const balls: [sign: Path2D, colour: string][] = [
  [star(MIDDLE, MIDDLE + 1, 23, { inner: 0.5 }), colours.red],
  [box(17, 17, 31, 31, 3), colours.blue],
  [heart(MIDDLE, MIDDLE + 2, 20), colours.pink],
  [plus(), colours.green],
  [triangle, colours.orange],
  [disc(MIDDLE, MIDDLE, 9), colours.purple],
  [diamond(MIDDLE, MIDDLE, 20), colours.teal],
  [box(12, MIDDLE - 6, 41, 12, 4), colours.brown],
]

/** A dark ball with a light rim and a light sign. */
function drawBall(g: Brush, sign: Path2D, colour: string) {
  g.fillStyle = '#f4f4f4'
  g.fill(disc(MIDDLE, MIDDLE, 32))
  fill(g, disc(MIDDLE, MIDDLE, 28), shade(colour, -0.25), { flat: true })
  g.fillStyle = '#ffffff'
  g.fill(sign)
}

/** Black inside: the two eyes' images add up only on black. */
function drawBoard(g: Brush) {
  const { picture, board, numbers } = sizes
  const middle = picture / 2
  const look = { rim: 4, rimColour: '#8f9ccc' }
  const frame = (x: number, y: number, width: number, height: number, radius: number) =>
    fill(g, box(x, y, width, height, radius), '#000000', { ...look, flat: true })
  frame(middle - board.width / 2, board.top - 8, board.width, board.bottom - board.top - 4, 26)
  for (const [x, icon] of [
    [numbers.time, 'alarm-clock'],
    [numbers.score, 'star'],
  ] as const) {
    frame(middle + x - 72, numbers.y - 22, 124, 44, 22)
    sticker(g, icon, middle + x - 68, numbers.y, 50)
  }
}

export default {
  ...each(['forest', 'beach', 'city', 'farm', 'desert'] as const, (home, k) => [
    `lt_llk/lt_llk_bg_cn${k + 1}_{ratio}.jpg`,
    image(1280, 1053, g => nightScene(g, home, 1280, 1053, { grey: true })),
  ]),
  'lt_llk/lt_llk_bg.png': image(sizes.picture, 768, drawBoard, { scale: 2, fewColours: true }),
  ...Object.fromEntries(
    balls.flatMap(([sign, colour], k) => {
      const look = (name: string, paint: (g: Brush) => void) => [
        `lt_llk/lt_llk_ball_${name}${k + 1}.png`,
        image(SIZE, SIZE, paint, { scale: 2 }),
      ]
      const ball = (g: Brush) => drawBall(g, sign, colour)
      return [
        look('q', ball),
        look('red', g => inOneColour(g, eyeRed, ball, { detail: 0.75 })),
        look('blue', g => inOneColour(g, eyeBlue, ball, { detail: 0.75 })),
      ]
    }),
  ),
  'lt_llk/lt_llk_right.mp3': coin(0),
  'lt_llk/lt_llk_wrong.mp3': wrong(2),
} satisfies Art
