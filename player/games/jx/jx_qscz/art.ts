import { colours } from '../../../../art/colours.ts'
import { type Art, atlas, each, image } from '../../../../art/drawing.ts'
import { disc, fill, star } from '../../../../art/shapes.ts'
import { pop, sparkle, wrong } from '../../../../art/sound.ts'

const FRAMES = 15

/** Stars and dots fly out of a flash, grow, and shrink away. */
const burst = (share: number) =>
  image(
    70,
    70,
    g => {
      const flash = Math.max(1 - 2.5 * share, 0)
      if (flash)
        fill(g, star(35, 35, 24 * flash, { points: 8, inner: 0.6 }), colours.white, {
          rim: 1.5,
          rimColour: colours.ink,
        })
      const far = 27 * Math.sqrt(share)
      const size = 7.5 * Math.sin(Math.PI * Math.min(share + 0.15, 1))
      for (let k = 0; k < 8; k++) {
        const angle = (k * Math.PI) / 4
        const [x, y] = [35 + far * Math.cos(angle), 35 + far * Math.sin(angle)]
        if (k % 2) fill(g, star(x, y, size, { turn: 200 * share }), colours.yellow, { rim: 1, rimColour: colours.ink })
        else fill(g, disc(x, y, size * 0.5), colours.white, { rim: 1, rimColour: colours.ink, flat: true })
      }
    },
    { scale: 2 },
  )

export default {
  'jx_qscz/jx_qscz.png': atlas(
    each(Array.from({ length: FRAMES }).keys(), frame => [`burst_${frame}`, burst(frame / (FRAMES - 1))]),
  ),
  'jx_qscz/jx_qscz_start.mp3': pop(),
  'jx_qscz/jx_qscz_end.mp3': sparkle(),
  'jx_qscz/jx_qscz_hit.mp3': wrong(-2),
} satisfies Art
