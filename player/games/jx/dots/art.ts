import { colours } from '../../../../art/colours.ts'
import { type Art, sheet } from '../../../../art/drawing.ts'
import { ball, disc, fill, star } from '../../../../art/shapes.ts'
import { right, wrong } from '../../../../art/sound.ts'

/**
 * Dots are as small as 3 pixels and lie over any pattern, from which a dark and a white ring set them off. The first
 * frame is a dot at rest. The flash goes from light to dark, so that colour-blind patients see it, too.
 */
export const flashingDot = sheet(120, 120, (g, { frame }) => {
  fill(g, disc(60, 60, 60), colours.ink, { flat: true })
  fill(g, disc(60, 60, 54), colours.white, { flat: true })
  fill(g, disc(60, 60, 45), colours.ink, { flat: true })
  ball(g, 60, 60, 41, frame < 2 ? colours.yellow : '#2438d6')
  fill(g, star(60, 60, [0, 16, 32, 22][frame], { points: 4, inner: 0.35 }), colours.white, { flat: true })
})

export default {
  'jx_md/dot.png': flashingDot,
  'jx_md/right.m4a': right(),
  'jx_md/wrong.m4a': wrong(),
} satisfies Art
