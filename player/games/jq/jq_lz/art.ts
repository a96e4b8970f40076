import { Path2D } from '@napi-rs/canvas'
import { panel } from '../../../../art/boards.ts'
import { colours, shade } from '../../../../art/colours.ts'
import { type Art, type Brush, data, image, type Moment, type Point, sheet } from '../../../../art/drawing.ts'
import { emoji } from '../../../../art/figures.ts'
import { stroke } from '../../../../art/lines.ts'
import { disc, fill, flower, heart, star } from '../../../../art/shapes.ts'
import { coin, wrong } from '../../../../art/sound.ts'
import { scoreWord } from '../score-words.art.ts'
import { wideStage } from '../stages.art.ts'
import { home, scores, words } from './measures.ts'
import { coords, line } from './path.ts'

/** A groove in the grass along which the eggs roll, to a nest at its end. */
function drawField(g: Brush) {
  g.fillStyle = '#7cc65c'
  g.fillRect(-1000, -30, 2000, 830)
  for (const [name, x, y, size] of [
    ['deciduous-tree', -640, 250, 130],
    ['tulip', -610, 430, 70],
    ['sunflower', -650, 620, 90],
    ['blossom', 600, 180, 80],
    ['deciduous-tree', 640, 400, 130],
    ['tulip', 590, 600, 70],
  ] as const) {
    emoji(g, name, x, y, size)
  }
  g.save()
  g.translate(-512, 0)
  g.lineCap = g.lineJoin = 'round'
  const nest: Point = [512 + home.across - 50, 558]
  const groove = `M${[...line.slice(0, -1), nest].join('L')}`
  stroke(g, groove, [47, '#5c9c40'], [41, '#d9b47a'], [33, '#ecd09c'])
  emoji(g, 'nest-with-eggs', ...nest, 104)
  emoji(g, 'hole', 680, 146, 62)
  g.restore()
  panel(g, -476, 706, 134, 54, { rim: colours.orange, radius: 24, border: 5 })
  panel(g, 374, 682, 102, 82, { rim: colours.orange, radius: 24, border: 5 })
}

function drawWords(g: Brush, moment: Moment) {
  const [left, top] = words.corner
  scoreWord(g, moment, 'level', [-386 - left, scores.level[1] - top], 18)
  scoreWord(g, moment, 'score', [scores.score[0] - left - 4, 744 - top], 18)
}

const eggs = [colours.red, colours.sky, colours.yellow, '#7c4bd0']

/** Each colour has a pattern of its own. */
function drawEgg(g: Brush, { frame }: Moment) {
  const egg = new Path2D()
  egg.moveTo(34.5, 3)
  egg.bezierCurveTo(56, 3, 66, 34, 66, 50)
  egg.bezierCurveTo(66, 71, 52, 83, 34.5, 83)
  egg.bezierCurveTo(17, 83, 3, 71, 3, 50)
  egg.bezierCurveTo(3, 34, 13, 3, 34.5, 3)
  fill(g, egg, eggs[frame], { rim: 2.5, rimColour: colours.ink })
  g.save()
  g.clip(egg)
  if (frame === 0)
    for (const y of [26, 46, 66]) {
      g.fillStyle = colours.white
      g.fillRect(0, y, 70, 8)
    }
  if (frame === 1) fill(g, star(34.5, 48, 23), colours.white, { rim: 2, rimColour: shade(colours.sky, -0.5) })
  if (frame === 2) fill(g, heart(34.5, 48, 19), colours.red, { rim: 2 })
  if (frame === 3)
    for (const [x, y] of [
      [22, 30],
      [46, 34],
      [34, 52],
      [16, 58],
      [52, 60],
      [34, 74],
    ]) {
      fill(g, disc(x, y, 6.5), colours.white, { flat: true })
    }
  g.restore()
}

export default {
  'jq_lz/jq_lz.json': data(coords),
  'jq_lz/jq_lz_bg_{ratio}.jpg': wideStage('meadow', 1.9, drawField),
  'jq_lz/jq_lz_grade.png': image(words.width, words.height, drawWords, { scale: 2 }),
  'jq_lz/jq_lz_emitter.png': image(
    110,
    80,
    g => {
      fill(g, disc(55, 44, 25), colours.wood, { rim: 3 })
      for (const x of [20, 90]) {
        fill(g, disc(x, 52, 13), colours.brown, { rim: 3 })
        fill(g, disc(x, 52, 5), colours.yellow, { flat: true })
      }
      emoji(g, 'rabbit-face', 55, 46, 48)
    },
    { scale: 2 },
  ),
  'jq_lz/jq_lz_circle.png': sheet(191, 191, (g, { frame, frames }) =>
    flower(g, 95.5, 95.5, 92, colours.purple, { petals: 8, turn: (90 * frame) / frames }),
  ),
  'jq_lz/jq_lz_balls.png': sheet(69, 86, drawEgg),
  'jq_lz/jq_lz_right.mp3': coin(3),
  'jq_lz/jq_lz_wrong.mp3': wrong(-3),
} satisfies Art
