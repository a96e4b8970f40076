import type { Art } from '../../../../art/drawing.ts'
import { answerSounds } from '../../shared/answer-sounds.ts'
import { cards } from '../dots/cards.ts'

export default {
  'lt_dtsjd2/lt_dtsjd2.png': cards(String, 400),
  ...answerSounds('lt_dtsjd2', -4),
} satisfies Art
