import { colours, eyeBlue, eyeRed } from '../../../../art/colours.ts'
import { type Art, type Brush, image, sheet } from '../../../../art/drawing.ts'
import { box, fill, star } from '../../../../art/shapes.ts'
import { coin, wrong } from '../../../../art/sound.ts'
import { nightScene } from '../pictures.art.ts'
import { sizes } from './measures.ts'

const { board, block, frame, sparkle } = sizes

/** Black inside: the two eyes' images add up only on black. */
function drawBoard(g: Brush) {
  const { width, height } = board
  fill(g, box(5, 5, width - 10, height - 10, 40), '#46507a', { rim: 5, rimColour: '#8f9ccc' })
  g.fillStyle = '#000'
  g.fill(box(20, 20, width - 40, height - 40, 28))
}

/** A cube for one eye only is `flat`: its edges and the star show how it's turned. */
const cube = (colour: string, flat: boolean) =>
  image(
    block,
    block,
    g => {
      const far = block / 2
      if (flat) {
        g.strokeStyle = g.fillStyle = colour
        g.lineWidth = 8
        g.stroke(box(6, 6, block - 12, block - 12, 14))
        g.fill(star(far, far, 28))
        return
      }
      fill(g, box(4, 4, block - 8, block - 8, 14), colour, { rim: 4, rimColour: colours.white })
      fill(g, star(far, far, 28), colours.cream, { rim: 2 })
    },
    { scale: 2 },
  )

const hole = (colour: string) =>
  image(
    frame,
    frame,
    g => {
      g.strokeStyle = colour
      g.lineWidth = 7
      g.stroke(box(4, 4, frame - 8, frame - 8, 16))
    },
    { scale: 2 },
  )

/** Stars fly out and fade. */
const burst = sheet(sparkle, sparkle, (g, { frame, frames }) => {
  const share = frame / (frames - 1)
  g.globalAlpha = Math.min(1, 2 - 2 * share)
  for (let k = 0; k < 10; k++) {
    const [angle, far] = [(k * Math.PI) / 5, sparkle * (0.28 + 0.16 * share) * (k % 2 ? 1 : 0.85)]
    const [x, y] = [sparkle / 2 + far * Math.cos(angle), sparkle / 2 + far * Math.sin(angle)]
    fill(g, star(x, y, 12 * (1.2 - share), { turn: 180 * share }), colours.white, { flat: true })
  }
})

export default {
  'lt_skgw/lt_skgw_bg.png': image(1300, 540, g => nightScene(g, 'city', 1300, 540, { grey: true }), {
    fewColours: true,
  }),
  'lt_skgw/lt_skgw_board.png': image(board.width, board.height, drawBoard),
  'lt_skgw/lt_skgw_red_block.png': cube(eyeRed, true),
  'lt_skgw/lt_skgw_blue_block.png': cube(eyeBlue, true),
  'lt_skgw/lt_skgw_red_block_1.png': cube(colours.orange, false),
  'lt_skgw/lt_skgw_blue_block_1.png': cube(colours.blue, false),
  'lt_skgw/lt_skgw_red_frame.png': hole(eyeRed),
  'lt_skgw/lt_skgw_blue_frame.png': hole(eyeBlue),
  'lt_skgw/lt_skgw_red_frame_1.png': hole(colours.orange),
  'lt_skgw/lt_skgw_blue_frame_1.png': hole(colours.sky),
  'lt_skgw/lt_skgw_disappear.png': burst,
  'lt_skgw/lt_skgw_right.mp3': coin(-2),
  'lt_skgw/lt_skgw_wrong.mp3': wrong(0),
} satisfies Art
