import { type Art, atlas, each, image } from '../../../../art/drawing.ts'
import { figures, stamp } from '../../../../art/stamps.ts'
import { answerSounds } from '../../shared/answers.art.ts'

export default {
  // The pictures are 100 design pixels high, so that those of the lowest row just reach the bottom of the layer.
  'tsa_zxt/tsa_zxt.png': atlas(
    each(figures, (name, k) => [
      `${k}`,
      image(200, 200, g => stamp(g, '#ffffff', name, 100, 100, 200, { detail: 0.5 })),
    ]),
  ),
  ...answerSounds('tsa_zxt', 4),
} satisfies Art
