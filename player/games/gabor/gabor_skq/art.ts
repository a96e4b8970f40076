import type { Art } from '../../../../art/drawing.ts'
import { answerSounds } from '../../shared/answers.art.ts'
import { fieldFrame, fieldGround } from '../../shared/trials/trials.art.ts'

export default {
  'gabor_skq/gabor_skq_bg.png': fieldGround('space', 'flying-saucer', 102, 600),
  'gabor_skq/gabor_skq_gabor_bg.png': fieldFrame(853, 614, 5),
  ...answerSounds('gabor_skq', 4),
} satisfies Art
