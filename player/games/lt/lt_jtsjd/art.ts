import type { Art } from '../../../../art/drawing.ts'
import { answerSounds } from '../../shared/answers.art.ts'
import { cards } from '../dots/cards.art.ts'

export default {
  'lt_jtsjd/lt_jtsjd_l.png': cards(k => `lt_jtsjd_l_${10000 + k}`, 480),
  'lt_jtsjd/lt_jtsjd_r.png': cards(k => `lt_jtsjd_r_${10000 + k}`, 600, { rim: 3 }),
  ...answerSounds('lt_jtsjd', 5),
} satisfies Art
