import { panel } from '../../../../art/boards.ts'
import { colours, shade } from '../../../../art/colours.ts'
import { type Art, type Brush, each, image, sheet } from '../../../../art/drawing.ts'
import { emoji } from '../../../../art/figures.ts'
import { cloud, hills, sky } from '../../../../art/scenes.ts'
import { box, disc, fill } from '../../../../art/shapes.ts'
import { right, sound, voice } from '../../../../art/sound.ts'
import { scorePanel } from '../score-words.art.ts'
import { tallStage } from '../stages.art.ts'
import { scores, timeBar, title, view } from './measures.ts'

const animals = [
  'elephant',
  'penguin',
  'turtle',
  'octopus',
  'butterfly',
  'giraffe',
  'rabbit',
  'crab',
  'owl',
  'crocodile',
]

/** A table for the cards and the picture beside them; above it the scores, below it the time. */
function drawBoard(g: Brush) {
  g.translate(512, 0)
  panel(g, -322, 24, 470, 56, { rim: colours.orange, radius: 28, border: 5 })
  panel(g, -490, 86, 976, 626, { colour: '#fff0cc', rim: colours.orange, radius: 34, border: 7 })
  const [left, top] = view.corner
  fill(g, box(left - 4, top - 4, view.width + 8, view.height + 8, 4), colours.orange, { flat: true })
  const [x, y] = timeBar.corner
  panel(g, x - 62, y - 8, timeBar.width + 76, timeBar.height + 16, { rim: colours.orange, radius: 20, border: 5 })
  emoji(g, 'alarm-clock', x - 32, y + timeBar.height / 2, 34)
}

/** Clouds pass above; below there is a road for the car. */
function drawView(g: Brush) {
  const { width, height } = view
  sky(g, width, height)
  hills(g, width, height, 400, '#9bdc7a', { swell: 16, seed: 3 })
  emoji(g, 'house-with-garden', 70, 388, 90)
  emoji(g, 'deciduous-tree', 276, 392, 90)
  hills(g, width, height, 455, '#74c95c', { swell: 12, seed: 6 })
  fill(g, box(0, 522, width, 52), '#7d7a8c', { flat: true })
  for (let x = 12; x < width; x += 64) fill(g, box(x, 545, 34, 5, 2), colours.cream, { flat: true })
  fill(g, box(0, 574, width, 18), '#56b548', { flat: true })
}

function drawCover(g: Brush) {
  fill(g, box(2, 2, 109, 130, 16), colours.white, { rim: 1.5, rimColour: colours.ink, flat: true })
  fill(g, box(9, 9, 95, 116, 11), colours.blue)
  for (const [x, y, turn] of [
    [38, 90, -14],
    [74, 46, 14],
  ]) {
    drawPaw(g, x, y, turn)
  }
}

function drawPaw(g: Brush, x: number, y: number, turn: number) {
  g.save()
  g.translate(x, y)
  g.rotate((turn * Math.PI) / 180)
  for (const [dx, dy, radius] of [
    [0, 5, 11],
    [-14, -5, 5],
    [-5, -13, 5.5],
    [6, -13, 5.5],
    [15, -4, 5],
  ]) {
    fill(g, disc(dx, dy, radius), shade(colours.blue, 0.6), { flat: true })
  }
  g.restore()
}

function drawAnimal(g: Brush, name: string) {
  fill(g, box(2, 2, 106, 126, 16), colours.yellow, { rim: 1.5, rimColour: colours.ink })
  fill(g, box(8, 8, 94, 114, 11), colours.white, { flat: true })
  emoji(g, name, 55, 65, 86)
}

/** Its string ends at the lower left corner, where the car holds it. */
function drawKite(g: Brush) {
  g.strokeStyle = colours.ink
  g.lineWidth = 2
  g.beginPath()
  g.moveTo(1, 279)
  g.quadraticCurveTo(70, 220, 96, 104)
  g.stroke()
  emoji(g, 'kite', 108, 66, 124)
}

export default {
  'jq_fp/jq_fp_stage_{ratio}.png': tallStage('farm'),
  'jq_fp/jq_fp_bg.png': image(1024, 768, drawBoard, { scale: 2 }),
  'jq_fp/jq_fp_top.png': scorePanel({ corner: title, width: 300, height: 30 }, scores),
  'jq_fp/jq_fp_right.png': image(view.width, view.height, drawView, { scale: 2 }),
  'jq_fp/jq_fp_countDown.png': image(
    timeBar.width,
    timeBar.height,
    g => fill(g, box(0, 0, timeBar.width, timeBar.height, 12), colours.green),
    { scale: 2 },
  ),
  'jq_fp/jq_fp_cloud.png': image(130, 66, g => cloud(g, 65, 42, 134), { scale: 2 }),
  'jq_fp/jq_fp_kite.png': image(178, 280, drawKite, { scale: 2 }),
  'jq_fp/jq_fp_car.png': sheet(131, 84, (g, { frame }) => {
    emoji(g, 'automobile', 66, 36 + [0, 1, 0.5][frame], 128)
  }),
  'jq_fp/jq_fp_cover.png': image(113, 134, drawCover, { scale: 2 }),
  ...each(animals, (name, k) => [
    `jq_fp/jq_fp_animal${k + 1}.png`,
    image(110, 130, g => drawAnimal(g, name), { scale: 2 }),
  ]),
  'jq_fp/jq_fp_change.mp3': sound([voice('wind', 'C6>G6:0.8', { volume: 0.5 }), voice('marimba', 'G5:1')]),
  'jq_fp/jq_fp_correct.mp3': right(2),
} satisfies Art
