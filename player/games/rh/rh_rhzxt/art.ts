import { shade } from '../../../../art/colours.ts'
import { type Art, image, sheet } from '../../../../art/drawing.ts'
import { emoji } from '../../../../art/figures.ts'
import { WIDEST } from '../../../../art/scenes.ts'
import { box, fill } from '../../../../art/shapes.ts'
import { right, wrong } from '../../../../art/sound.ts'
import { figures } from '../../../../art/stamps.ts'
import { figuresForEachEye } from '../figures.art.ts'
import { track } from './measures.ts'

/** Half the width of the path that the pictures take. */
const PATH = 68
const field = '#9384cf'

export default {
  'rh_rhzxt/rh_rhzxt_hl.png': figuresForEachEye,
  'rh_rhzxt/rh_rhzxt_regular.png': sheet(300, 300, (g, { frame }) => emoji(g, figures[frame], 150, 150, 290)),

  // The background is calm, and neither light nor dark, since the pictures have all colours.
  'rh_rhzxt/rh_rhzxt_bg1.png': image(
    WIDEST,
    768,
    g => {
      g.fillStyle = field
      g.fillRect(0, 0, WIDEST, 768)
      const { left, top, right, bottom } = track
      const path = (grow: number) =>
        box(WIDEST / 2 + left - grow, top - grow, right - left + 2 * grow, bottom - top + 2 * grow, Math.abs(grow))
      fill(g, path(PATH), shade(field, 0.35), { flat: true })
      fill(g, path(-PATH), field, { flat: true })
    },
    { scale: 2, fewColours: true },
  ),
  // The game loads it, but never shows it.
  'rh_rhzxt/rh_rhzxt_bg2.png': image(1, 1, () => {}),

  'rh_rhzxt/rh_rhzxt_right.mp3': right(3),
  'rh_rhzxt/rh_rhzxt_wrong.mp3': wrong(3),
} satisfies Art
