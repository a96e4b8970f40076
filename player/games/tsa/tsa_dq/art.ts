import { colours, eyeBlue, eyeRed } from '../../../../art/colours.ts'
import type { Art } from '../../../../art/drawing.ts'
import { spikyBall, spikyBallFor, starBall, starBallFor } from '../../shared/dodge/dodge.art.ts'

export default {
  'tsa_dq/tsa_dq_yellow.png': starBall(colours.yellow),
  'tsa_dq/tsa_dq_green.png': spikyBall(colours.green),
  'tsa_dq/tsa_dq_yellow_1.png': starBallFor(eyeRed),
  'tsa_dq/tsa_dq_green_1.png': spikyBallFor(eyeBlue),
} satisfies Art
