import { type Art, atlas, each, image } from '../../../../art/drawing.ts'
import { figures, stamp } from '../../../../art/stamps.ts'
import { answerSounds } from '../../shared/answers.art.ts'

export default {
  // The pictures are as high as the room beneath the ring's lower edge.
  'tsa_zxt/tsa_zxt.png': atlas(
    each(figures, (name, k) => [
      `${k}`,
      image(200, 200, g => stamp(g, '#ffffff', name, 100, 100, 200, { detail: 0.5 })),
    ]),
  ),
  ...answerSounds('tsa_zxt', 4),
} satisfies Art
