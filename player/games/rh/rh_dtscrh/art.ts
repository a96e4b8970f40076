import { type Art, image } from '../../../../art/drawing.ts'
import { emoji, inOneColour } from '../../../../art/figures.ts'
import { disc } from '../../../../art/shapes.ts'
import { right, wrong } from '../../../../art/sound.ts'

/** In design pixels. The dots would cross anything wider. */
const SIDE = 140

export default {
  // Black and white: on a magenta page each eye would miss parts of a coloured owl.
  'rh_dtscrh/rh_dtscrh_photo.png': image(
    SIDE,
    SIDE,
    g => {
      g.fillStyle = '#000000'
      g.fill(disc(SIDE / 2, SIDE / 2, SIDE / 2))
      g.fillStyle = '#ffffff'
      g.fill(disc(SIDE / 2, SIDE / 2, SIDE / 2 - 5))
      inOneColour(g, '#000000', g => emoji(g, 'owl', SIDE / 2, SIDE / 2 - 1, 104), { detail: 1, bright: true })
    },
    { scale: 2 },
  ),
  'rh_dtscrh/rh_dtscrh_right.mp3': right(-4),
  'rh_dtscrh/rh_dtscrh_wrong.mp3': wrong(-4),
} satisfies Art
