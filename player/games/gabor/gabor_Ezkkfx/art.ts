import type { Art } from '../../../../art/drawing.ts'
import { answerSounds } from '../../shared/answers.art.ts'
import { fieldFrame, fieldGround } from '../../shared/trials/trials.art.ts'

export default {
  'gabor_Ezkkfx/gabor_Ezkkfx_bg.jpg': fieldGround('desert', 'camel', 945, 660),
  'gabor_Ezkkfx/gabor_Ezkkfx_gabor_bg.png': fieldFrame(652, 665, 6),
  ...answerSounds('gabor_Ezkkfx', 6),
} satisfies Art
