import { type Art, each, image, type Point } from '../../../../art/drawing.ts'
import { answerSounds } from '../../shared/answers.art.ts'
import { pointingCard } from '../dots/cards.art.ts'
import { ways } from './ways.ts'

/** The letter, with its legs pointing up. */
const E: Point[] = [
  [-45, 45],
  [-45, -45],
  [-26, -45],
  [-26, 25],
  [-10, 25],
  [-10, -45],
  [10, -45],
  [10, 25],
  [26, 25],
  [26, -45],
  [45, -45],
  [45, 45],
]

export default {
  ...each(ways, (way, k) => [
    `lt_dtsjd1/lt_dtsjd1_e${k}.png`,
    image(100, 100, g => pointingCard(g, '#000000', E, way), { scale: 8 }),
  ]),
  ...answerSounds('lt_dtsjd1', 4),
} satisfies Art
