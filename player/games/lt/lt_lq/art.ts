import { colours, eyeBlue, eyeRed } from '../../../../art/colours.ts'
import { type Art, type Brush, image } from '../../../../art/drawing.ts'
import { emoji, inOneColour } from '../../../../art/figures.ts'
import { box, fill } from '../../../../art/shapes.ts'
import { coin, wrong } from '../../../../art/sound.ts'
import { sticker } from '../../../../art/sticker.ts'
import { nightScene } from '../pictures.art.ts'
import { sizes } from './measures.ts'

const WIDTH = 1850
const { board, tile, ball, score } = sizes

/** Black where the balls are: the two eyes' images add up only on black. */
function ground(g: Brush) {
  g.save()
  nightScene(g, 'meadow', WIDTH, 768, { grey: true })
  g.restore()
  const middle = WIDTH / 2
  const frame = { rim: 4, rimColour: '#8f9ccc', flat: true }
  fill(g, box(middle - board.side / 2 - 8, board.top - 8, board.side + 16, board.side + 16, 20), '#000000', frame)
  fill(g, box(middle - 90, score - 27, 180, 54, 27), colours.cream, frame)
  sticker(g, 'star', middle - 92, score, 60)
}

const drawBall = (g: Brush) => emoji(g, 'volleyball', ball / 2, ball / 2, ball)

const forEye = (colour: string) =>
  image(ball, ball, g => inOneColour(g, colour, drawBall, { detail: 0.7 }), { scale: 2 })

export default {
  'lt_lq/lt_lq_bg.png': image(WIDTH, 768, ground, { scale: 1.5, fewColours: true }),
  'lt_lq/lt_lq_alpha.png': image(
    tile,
    tile,
    g => {
      g.strokeStyle = '#333333'
      g.lineWidth = 2
      g.stroke(box(2, 2, tile - 4, tile - 4, 12))
    },
    { scale: 2 },
  ),
  'lt_lq/lt_lq_ball_normal.png': image(ball, ball, drawBall, { scale: 2 }),
  'lt_lq/lt_lq_ball_red.png': forEye(eyeRed),
  'lt_lq/lt_lq_ball_blue.png': forEye(eyeBlue),
  'lt_lq/lt_lq_right.mp3': coin(3),
  'lt_lq/lt_lq_wrong.mp3': wrong(0),
} satisfies Art
