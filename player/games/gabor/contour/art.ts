import type { Art } from '../../../../art/drawing.ts'
import { answerSounds } from '../../shared/answers.art.ts'
import { fieldFrame, fieldGround } from '../../shared/trials/trials.art.ts'

export default {
  'gabor_ztycs/gabor_ztycs_bg.jpg': fieldGround('snow', 'penguin', 955, 660),
  'gabor_ztycs/gabor_ztycs_gabor_bg.png': fieldFrame(892, 675, 5),
  ...answerSounds('gabor_ztycs', 5),
} satisfies Art
