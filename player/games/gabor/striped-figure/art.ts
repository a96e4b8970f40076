import { Path2D } from '@napi-rs/canvas'
import { colours } from '../../../../art/colours.ts'
import type { Art } from '../../../../art/drawing.ts'
import { disc, polygon } from '../../../../art/shapes.ts'
import { answerSounds } from '../../shared/answers.art.ts'
import { buttonSheet } from '../../shared/trials/button-sheet.art.ts'
import { fieldFrame, fieldGround } from '../../shared/trials/trials.art.ts'
import { figures } from './figures.ts'

const ARMS = 8
const RADIUS = 56

/** Arms from the middle. `bend` is the tangent of the angle by which they lean away from straight outwards. */
function arms(bend: number) {
  const path = new Path2D()
  for (let arm = 0; arm < ARMS; arm++) {
    for (let far = 12; far <= RADIUS; far += 2) {
      const angle = (2 * Math.PI * arm) / ARMS - bend * Math.log(far / RADIUS)
      const point = [far * Math.cos(angle), far * Math.sin(angle)] as const
      if (far === 12) path.moveTo(...point)
      else path.lineTo(...point)
    }
  }
  return path
}

/** A figure with corners as three outlines, one within the other: centred, and as wide as figures without corners. */
function nested(corners: NonNullable<(typeof figures)[number]['corners']>) {
  const [across, down] = [0, 1].map(axis => corners.map(corner => corner[axis]))
  const size = RADIUS / Math.max(...across)
  const middle = (size * (Math.min(...down) + Math.max(...down))) / 2
  return [1, 2, 3].map(k => polygon(corners.map(([x, y]) => [(k / 3) * size * x, (k / 3) * size * y - middle])))
}

const lines = [
  ...figures.flatMap(({ corners }) => (corners ? [nested(corners)] : [])),
  [1, 2, 3].map(k => disc(0, 0, (k / 3) * RADIUS)),
  [arms(0)],
  [arms(Math.tan((48 * Math.PI) / 180))],
]

export default {
  'gabor_txrz_cs/gabor_txrz_cs_bg.jpg': fieldGround('forest', 'fox', 965, 660),
  'gabor_txrz_cs/gabor_txrz_cs_gabor_bg.png': fieldFrame(730, 724, 5),
  'gabor_txrz_cs/gabor_txrz_cs_button.png': buttonSheet(180, (g, index) => {
    g.lineWidth = 8
    g.lineJoin = g.lineCap = 'round'
    g.strokeStyle = colours.ink
    for (const line of lines[index]) g.stroke(line)
  }),
  ...answerSounds('gabor_txrz_cs', 2),
} satisfies Art
