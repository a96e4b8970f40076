import { Path2D } from '@napi-rs/canvas'
import { panel } from '../../../../art/boards.ts'
import { colours, shade } from '../../../../art/colours.ts'
import { type Art, type Brush, image } from '../../../../art/drawing.ts'
import { emoji } from '../../../../art/figures.ts'
import { scene, sky } from '../../../../art/scenes.ts'
import { ball, box, fill, star } from '../../../../art/shapes.ts'
import { bounce, right, wrong } from '../../../../art/sound.ts'
import { nextButton } from '../answer-buttons.art.ts'
import { scorePanel } from '../score-words.art.ts'
import { corner, hat, scores } from './measures.ts'

/** A round carpet on which the hats change places, and a panel for the numbers. */
function drawCarpet(g: Brush) {
  g.translate(512, 0)
  for (const [radius, colour] of [
    [470, '#7a3fb0'],
    [448, '#b98be0'],
    [430, '#8f56c4'],
  ] as const) {
    const carpet = new Path2D()
    carpet.ellipse(0, 520, radius, radius * 0.5, 0, 0, 2 * Math.PI)
    g.fillStyle = colour
    g.fill(carpet)
  }
  panel(g, -232, 24, 708, 58, { rim: colours.purple, radius: 28, border: 6 })
}

const felt = '#6468c8'

/** A magician's hat that stands on its brim. A light rim sets it off from the night sky. */
function drawHat(g: Brush) {
  const { width, height } = hat
  const crown = new Path2D()
  crown.moveTo(34, 40)
  crown.bezierCurveTo(34, 14, width - 34, 14, width - 34, 40)
  crown.lineTo(width - 24, height - 30)
  crown.lineTo(24, height - 30)
  crown.closePath()
  fill(g, crown, felt, { rim: 4, rimColour: colours.cream })
  fill(g, box(22, height - 62, width - 44, 26, 6), colours.red, { rim: 2, rimColour: colours.ink })
  fill(g, star(width / 2, 84, 24), colours.yellow, { rim: 2 })
  fill(g, box(3, height - 36, width - 6, 33, 15), shade(felt, 0.08), { rim: 4, rimColour: colours.cream })
}

/** Asks the patient without words to choose: a finger, a hat and a question mark. */
function drawReminder(g: Brush) {
  panel(g, 0, 0, 360, 150, { rim: colours.orange, radius: 30, border: 7 })
  emoji(g, 'backhand-index-pointing-right', 72, 76, 84)
  g.save()
  g.translate(150, 14)
  g.scale(0.52, 0.52)
  drawHat(g)
  g.restore()
  emoji(g, 'red-question-mark', 290, 76, 80)
}

export default {
  'jq_mzyd/jq_mzyd_stage_{ratio}.jpg': image(1920, 1580, g => {
    sky(g, 1920, 1580, ['#141b4d', '#141b4d'])
    g.translate(0, 500)
    scene(g, 'night', 1920, 1080)
  }),
  'jq_mzyd/jq_mzyd_bg.png': image(1024, 768, drawCarpet, { scale: 2 }),
  'jq_mzyd/jq_mzyd_top.png': scorePanel({ corner, width: 700, height: 32 }, scores),
  'jq_mzyd/jq_mzyd_hat.png': image(hat.width, hat.height, drawHat, { scale: 2 }),
  'jq_mzyd/jq_mzyd_ball.png': image(56, 56, g => ball(g, 28, 28, 27, colours.red), { scale: 2 }),
  'jq_mzyd/jq_mzyd_next.png': nextButton,
  'jq_mzyd/jq_mzyd_responce.png': image(360, 150, drawReminder, { scale: 2 }),
  'jq_mzyd/jq_mzyd_change.mp3': bounce(-4),
  'jq_mzyd/jq_mzyd_correct.mp3': right(1),
  'jq_mzyd/jq_mzyd_error.mp3': wrong(1),
} satisfies Art
