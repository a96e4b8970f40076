import { type Art, sheet } from '../../../../art/drawing.ts'
import { answerSounds } from '../../shared/answer-sounds.ts'
import { arrow, pointingCard } from '../dots/cards.ts'
import { ways } from './ways.ts'

export default {
  'lt_Dtlts/lt_Dtlts_direct.png': sheet(100, 100, (g, { frame }) => pointingCard(g, '#000000', arrow, ways[frame])),
  ...answerSounds('lt_Dtlts', 2),
} satisfies Art
