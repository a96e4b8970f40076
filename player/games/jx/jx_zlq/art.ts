import { colours } from '../../../../art/colours.ts'
import { type Art, atlas, each, image } from '../../../../art/drawing.ts'
import { ball, disc, fill } from '../../../../art/shapes.ts'
import { right, wrong } from '../../../../art/sound.ts'
import { markers } from './measures.ts'

/** While a peg is carried it has a `hole`, through which the patient sees where the peg will land. */
const peg = (hole: number) =>
  image(
    50,
    50,
    g => {
      if (hole) {
        const ring = disc(25, 25, 25)
        ring.addPath(disc(25, 25, hole / 2 + 1))
        g.clip(ring, 'evenodd')
      }
      fill(g, disc(25, 25, 25), colours.ink, { flat: true })
      ball(g, 25, 25, 22.5, colours.red)
      if (!hole) return
      fill(g, disc(25, 25, hole / 2 + 3), colours.white, { flat: true })
    },
    { scale: 2 },
  )

export default {
  'jx_zlq/jx_zlq_ball_bg.png': image(
    58,
    58,
    g => {
      fill(g, disc(29, 29, 29), colours.ink, { flat: true })
      fill(g, disc(29, 29, 26.5), colours.white, { flat: true })
      fill(g, disc(29, 29, 23.5), colours.cream, { flat: true })
    },
    { scale: 2 },
  ),
  'jx_zlq/jx_zlq_ball_blue.png': image(20, 20, g => fill(g, disc(10, 10, 10), '#1440d0', { flat: true }), { scale: 2 }),
  'jx_zlq/jx_zlq_ball_red.png': atlas(each([0, ...markers], (hole, k) => [`circle000${k}`, peg(hole)])),
  'jx_zlq/jx_zlq_right.mp3': right(3),
  'jx_zlq/jx_zlq_wrong.mp3': wrong(2),
} satisfies Art
