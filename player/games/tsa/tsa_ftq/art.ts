import { colours, eyeBlue, eyeRed } from '../../../../art/colours.ts'
import { type Art, type Brush, image, sheet } from '../../../../art/drawing.ts'
import { ball, box, disc, fill } from '../../../../art/shapes.ts'
import { bounce, pop } from '../../../../art/sound.ts'

const brick = (g: Brush, colour: string, flat: boolean) =>
  fill(g, box(2, 2, 114, 27, 8), colour, { flat, rim: flat ? 0 : 3, rimColour: colours.ink })
const paddle = (g: Brush, colour: string, flat: boolean) =>
  fill(g, box(2, 2, 236, 26, 13), colour, { flat, rim: flat ? 0 : 3, rimColour: colours.ink })

export default {
  'tsa_ftq/tsa_ftq_block.png': sheet(118, 31, (g, { frame }) =>
    brick(g, [colours.green, colours.yellow][frame], false),
  ),
  'tsa_ftq/tsa_ftq_block_1.png': sheet(118, 31, (g, { frame }) => brick(g, [eyeBlue, eyeRed][frame], true)),
  'tsa_ftq/tsa_ftq_stick.png': image(240, 30, g => paddle(g, colours.yellow, false)),
  'tsa_ftq/tsa_ftq_stick_1.png': image(240, 30, g => paddle(g, eyeRed, true)),
  'tsa_ftq/tsa_ftq_ball.png': image(60, 60, g => ball(g, 30, 30, 29, colours.green)),
  'tsa_ftq/tsa_ftq_ball_1.png': image(60, 60, g => fill(g, disc(30, 30, 29), eyeBlue, { flat: true })),
  'tsa_ftq/tsa_ftq_return.mp3': bounce(),
  'tsa_ftq/tsa_ftq_destroy.mp3': pop(3),
} satisfies Art
