import { colours } from '../../../../art/colours.ts'
import { type Art, type Brush, image, sheet } from '../../../../art/drawing.ts'
import { emoji } from '../../../../art/figures.ts'
import { ball, box, disc, fill, star } from '../../../../art/shapes.ts'

/** The time bar, in design pixels: it drains within a frame with a clock on top. */
const bar = { width: 36, height: 420 }

const filled = (colour: string) =>
  image(bar.width, bar.height, g => fill(g, box(0, 0, bar.width, bar.height, 16), colour, { flat: true }), { scale: 2 })

/** A dark and a white rim set the balls off from any pattern. */
function rims(g: Brush) {
  fill(g, disc(131, 131, 130), colours.ink, { flat: true })
  fill(g, disc(131, 131, 122), colours.white, { flat: true })
}

export default {
  'jx_xzly/jx_xzly.png': sheet(262, 262, (g, { frame }) => {
    rims(g)
    ball(g, 131, 131, 110, [colours.blue, colours.cream, colours.green][frame])
    if (frame === 2) fill(g, star(131, 131, 82), colours.white, { rim: 6 })
  }),
  'jx_xzly/jx_xzly_bg.png': image(
    64,
    bar.height + 120,
    g => {
      fill(g, box(2, 50, 60, bar.height + 24, 28), colours.ink, { rim: 2, rimColour: colours.white })
      emoji(g, 'alarm-clock', 32, 30, 56)
    },
    { scale: 2 },
  ),
  'jx_xzly/jx_xzly_blue.png': filled('#46507a'),
  'jx_xzly/jx_xzly_yellow.png': filled(colours.yellow),
} satisfies Art
