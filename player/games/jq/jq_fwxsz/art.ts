import { Path2D } from '@napi-rs/canvas'
import { colours, shade } from '../../../../art/colours.ts'
import { type Art, type Brush, image } from '../../../../art/drawing.ts'
import { emoji } from '../../../../art/figures.ts'
import { disc, fill } from '../../../../art/shapes.ts'
import { coin } from '../../../../art/sound.ts'
import { tallStage } from '../stages.art.ts'

const petal = () => {
  const path = new Path2D()
  path.moveTo(0, -265)
  path.bezierCurveTo(-46, -300, -42, -345, 0, -378)
  path.bezierCurveTo(42, -345, 46, -300, 0, -265)
  return path
}

/** The comb turns in the middle of a sunflower; bees look on, one of them through its free middle. */
function drawSunflower(g: Brush) {
  g.translate(512, 384)
  const petals = 26
  for (const [shift, colour] of [
    [0.5, colours.orange],
    [0, colours.yellow],
  ] as const) {
    for (let k = 0; k < petals; k++) {
      g.save()
      g.rotate((2 * Math.PI * (k + shift)) / petals)
      fill(g, petal(), colour, { rim: 2 })
      g.restore()
    }
  }
  fill(g, disc(0, 0, 292), shade(colours.brown, -0.2), { flat: true })
  fill(g, disc(0, 0, 281), colours.brown, { flat: true })
  emoji(g, 'honeybee', 0, 0, 34)
  emoji(g, 'honeybee', -440, 150, 88, { turn: 12 })
  emoji(g, 'honeybee', 440, 610 - 384, 104, { turn: -12, flip: true })
}

export default {
  'jq_fwxsz/jq_fwxsz_stage_{ratio}.jpg': tallStage('meadow'),
  'jq_fwxsz/jq_fwxsz_bg.png': image(1024, 768, drawSunflower, { scale: 2, fewColours: true }),
  'jq_fwxsz/jq_fwxsz_get.mp3': coin(-5),
} satisfies Art
