import { type Art, sheet } from '../../../../art/drawing.ts'
import { answerSounds } from '../../shared/answers.art.ts'
import { arrow, pointingCard } from '../dots/cards.art.ts'
import { ways } from './ways.ts'

export default {
  'lt_Jtlts/lt_Jtlts_direct.png': sheet(100, 100, (g, { frame }) => pointingCard(g, '#ff0000', arrow, ways[frame])),
  ...answerSounds('lt_Jtlts', -2),
} satisfies Art
