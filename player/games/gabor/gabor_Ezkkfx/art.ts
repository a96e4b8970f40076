import type { Art } from '../../../../art/drawing.ts'
import { answerSounds } from '../../shared/answer-sounds.ts'
import { fieldFrame, fieldGround } from '../../shared/trials/pictures.ts'

export default {
  'gabor_Ezkkfx/gabor_Ezkkfx_bg.jpg': fieldGround('desert', 'camel', 945, 690),
  'gabor_Ezkkfx/gabor_Ezkkfx_gabor_bg.png': fieldFrame(652, 665, 6),
  ...answerSounds('gabor_Ezkkfx', 6),
} satisfies Art
