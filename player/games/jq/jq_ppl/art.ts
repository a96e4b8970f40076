import type { Path2D } from '@napi-rs/canvas'
import { panel } from '../../../../art/boards.ts'
import { colours, shade } from '../../../../art/colours.ts'
import { type Art, atlas, type Brush, each, image } from '../../../../art/drawing.ts'
import { emoji } from '../../../../art/figures.ts'
import { ball, box, diamond, disc, fill, heart, polygon, star } from '../../../../art/shapes.ts'
import { pop, sound, voice } from '../../../../art/sound.ts'
import { scoreWord } from '../score-words.art.ts'
import { tallStage } from '../stages.art.ts'
import { bar, corner, field, scores } from './measures.ts'

/** Side of a bubble's picture. Its margins make the bubble as wide as a column of the field. */
const FRAME = 105
const MIDDLE = FRAME / 2
const RADIUS = 40

/** Each colour has a figure of its own, for patients who confuse colours. */
const bubbles: [figure: Path2D, colour: string][] = [
  [star(MIDDLE, MIDDLE + 1, 27, { inner: 0.5 }), colours.red],
  [box(MIDDLE - 17, MIDDLE - 17, 34, 34, 4), colours.blue],
  [heart(MIDDLE, MIDDLE + 2, 23), colours.green],
  [
    polygon([
      [MIDDLE, MIDDLE - 24],
      [MIDDLE + 24, MIDDLE + 16],
      [MIDDLE - 24, MIDDLE + 16],
    ]),
    colours.yellow,
  ],
  [diamond(MIDDLE, MIDDLE, 24), colours.purple],
  [disc(MIDDLE, MIDDLE, 14), colours.ink],
]

function drawBubble(g: Brush, figure: Path2D, colour: string) {
  fill(g, disc(MIDDLE, MIDDLE, RADIUS), shade(colour, -0.55), { flat: true })
  ball(g, MIDDLE, MIDDLE, RADIUS - 2, colour)
  fill(g, figure, colours.white, { flat: true, rim: 3, rimColour: shade(colour, -0.6) })
}

/** The field, down to the cannon, and the panel beside it. */
function drawField(g: Brush) {
  const { left, top, width, columns, tooLow } = field
  g.translate(512, 0)
  panel(g, left - 22, top - 20, width + 44, 748, { colour: '#dcf3fb', rim: colours.teal, radius: 34, border: 12 })
  panel(g, 256, 160, 222, 340, { rim: colours.teal, radius: 34, border: 9 })
  for (const [k, x, y] of [
    [0, 330, 214],
    [4, 404, 214],
    [3, 367, 206],
  ]) {
    g.save()
    g.translate(x - 30, y - 30)
    g.scale(60 / FRAME, 60 / FRAME)
    drawBubble(g, ...bubbles[k])
    g.restore()
  }
  fill(g, box(bar[0] - 73, bar[1] - 15, 146, 30, 15), shade(colours.teal, -0.4), { flat: true })
  emoji(g, 'alarm-clock', bar[0] - 76, bar[1], 38)
  // Bubbles mustn't pile up below this line.
  const line = top + 5 + (tooLow * width) / columns
  g.setLineDash([12, 14])
  g.strokeStyle = '#7fb3c4'
  g.lineWidth = 3
  g.beginPath()
  g.moveTo(left, line)
  g.lineTo(left + width, line)
  g.stroke()
}

function drawCannon(g: Brush) {
  fill(g, box(10, 10, 34, 48, 8), colours.blue, { rim: 2 })
  fill(g, box(5, 3, 44, 15, 7), colours.orange, { rim: 2 })
}

export default {
  'jq_ppl/jq_ppl.png': atlas(
    each(bubbles, ([figure, colour], kind) => [
      `jq_ppl_instance ${10000 + 6 * kind}`,
      image(FRAME, FRAME, g => drawBubble(g, figure, colour)),
    ]),
  ),
  'jq_ppl/jq_ppl_stage_{ratio}.jpg': tallStage('sea'),
  'jq_ppl/jq_ppl_bg.png': image(1024, 768, drawField, { scale: 2 }),
  'jq_ppl/jq_ppl_textBg.png': image(
    270,
    340,
    (g, moment) => {
      g.translate(-corner[0], -corner[1])
      for (const word of ['level', 'score', 'target'] as const) scoreWord(g, moment, word, [328, scores[word][1]], 24)
    },
    { scale: 2 },
  ),
  'jq_ppl/jq_ppl_battery.png': image(54, 60, drawCannon, { scale: 2 }),
  'jq_ppl/jq_ppl_circle.png': image(
    66,
    66,
    g => fill(g, disc(33, 33, 28), colours.cream, { flat: true, rim: 5, rimColour: colours.orange }),
    { scale: 2 },
  ),
  'jq_ppl/jq_ppl_yellow.png': image(140, 30, g => fill(g, box(0, 4, 140, 22, 11), colours.yellow), { scale: 2 }),
  'jq_ppl/jq_ppl_shoot.mp3': sound([voice('wind', 'C5>C6:2', { volume: 0.6 }), voice('drum', 'C4>G4:0.8')]),
  'jq_ppl/jq_ppl_bomb.mp3': pop(4),
} satisfies Art
