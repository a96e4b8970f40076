import { type Art, sheet } from '../../../../art/drawing.ts'
import { answerSounds } from '../../shared/answers.art.ts'
import { arrow, pointingCard } from '../dots/cards.art.ts'
import { ways } from './ways.ts'

export default {
  'lt_Dtlts/lt_Dtlts_direct.png': sheet(100, 100, (g, { frame }) => pointingCard(g, '#000000', arrow, ways[frame])),
  ...answerSounds('lt_Dtlts', 2),
} satisfies Art
