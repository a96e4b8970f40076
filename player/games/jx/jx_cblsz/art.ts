import { colours } from '../../../../art/colours.ts'
import { type Art, sheet } from '../../../../art/drawing.ts'
import { disc, fill, star } from '../../../../art/shapes.ts'
import { pop } from '../../../../art/sound.ts'
import { pen } from '../erase/art.ts'

export default {
  // The next dot flashes from yellow to white within a wider rim, so that colour-blind patients see it, too.
  'jx_cblsz/jx_cblsz_dot.png': sheet(64, 64, (g, { frame, frames }) => {
    const flash = Math.sin((Math.PI * frame) / frames) ** 2
    fill(g, disc(32, 32, 32), colours.ink, { flat: true })
    fill(g, disc(32, 32, 29 - 9 * flash), colours.white, { flat: true })
    fill(g, disc(32, 32, 26 - 6 * flash), flash > 0.5 ? colours.white : colours.yellow, { flat: true })
  }),
  'jx_cblsz/jx_cblsz_stars.png': sheet(200, 200, (g, { frame, frames }) => {
    const gone = (frame + 1) / frames
    g.globalAlpha = 1 - gone ** 2
    for (let k = 0; k < 7; k++) {
      const angle = (2 * Math.PI * k) / 7
      const far = 80 * Math.sqrt(gone)
      const place = [100 + far * Math.cos(angle), 80 + far * Math.sin(angle)] as const
      fill(g, star(...place, 16 - 6 * gone, { turn: 300 * gone }), colours.yellow, { rim: 2 })
    }
  }),
  'jx_cblsz/jx_cblsz_pen.png': pen('pen'),
  'jx_cblsz/jx_cblsz.mp3': pop(4),
} satisfies Art
