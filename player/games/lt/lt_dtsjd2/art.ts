import type { Art } from '../../../../art/drawing.ts'
import { answerSounds } from '../../shared/answers.art.ts'
import { cards } from '../dots/cards.art.ts'

export default {
  'lt_dtsjd2/lt_dtsjd2.png': cards(String, 400),
  ...answerSounds('lt_dtsjd2', -4),
} satisfies Art
