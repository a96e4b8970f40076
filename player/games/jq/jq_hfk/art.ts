import { panel as drawPanel } from '../../../../art/boards.ts'
import { colours } from '../../../../art/colours.ts'
import { type Art, type Brush, image, type Moment } from '../../../../art/drawing.ts'
import { sky } from '../../../../art/scenes.ts'
import { box, disc, fill, flower, polygon, star } from '../../../../art/shapes.ts'
import { pop, wrong } from '../../../../art/sound.ts'
import { scoreWord } from '../score-words.art.ts'
import { panel, scores } from './measures.ts'

/** Calm and of middle brightness, since small things, light and dark ones, must be found on it. */
function drawAir(g: Brush) {
  sky(g, 1920, 1580, ['#3c78ab', '#4684b4'])
  g.fillStyle = 'rgba(255, 255, 255, 0.02)'
  for (let k = 0; k < 9; k++) g.fill(disc(960, 790, 130 * (k + 1)))
}

const dark = { rim: 3, rimColour: colours.ink }
const burr = '#2b2140'

/** Things to be caught are light and round. */
const drawFlower = (g: Brush) => flower(g, 40, 40, 38, '#ffffff', { petals: 8 })

function drawStar(g: Brush) {
  fill(g, disc(40, 40, 38), '#ffffff', { flat: true })
  fill(g, star(40, 41, 33), colours.yellow, { rim: 2 })
}

/** Things to be avoided are dark and have spikes or legs. */
function drawBurr(g: Brush) {
  fill(g, star(40, 40, 39, { points: 10, inner: 0.6 }), burr, { flat: true })
  for (const x of [30, 50]) fill(g, disc(x, 38, 6), colours.red, { flat: true })
}

function drawBug(g: Brush) {
  g.strokeStyle = burr
  g.lineWidth = 6
  g.lineCap = 'round'
  for (const [x, y] of [
    [4, 12],
    [2, 42],
    [8, 72],
  ]) {
    g.beginPath()
    g.moveTo(x, y)
    g.lineTo(40, 42)
    g.lineTo(80 - x, y)
    g.stroke()
  }
  fill(g, box(22, 12, 36, 60, 18), burr, { flat: true })
  g.fillStyle = colours.red
  g.fillRect(37, 30, 6, 38)
}

function drawWords(g: Brush, moment: Moment) {
  g.translate(panel.width / 2 - panel.middle[0], panel.height / 2 - panel.middle[1])
  for (const word of ['level', 'score'] as const) scoreWord(g, moment, word, [-424, scores[word][1]], 22)
}

function drawPinwheel(g: Brush) {
  g.translate(40, 40)
  for (const colour of [colours.red, colours.yellow, colours.lime, colours.pink]) {
    const sail = polygon([
      [0, 0],
      [0, -38],
      [30, -20],
    ])
    fill(g, sail, colour, dark)
    g.rotate(Math.PI / 2)
  }
  fill(g, disc(0, 0, 8), colours.white, dark)
}

export default {
  'jq_hfk/jq_hfk_stage_{ratio}.jpg': image(1920, 1580, drawAir),
  'jq_hfk/jq_hfk_bg.png': image(
    1024,
    768,
    g => drawPanel(g, 36, 118, 168, 148, { rim: colours.orange, radius: 26, border: 6 }),
    { scale: 2 },
  ),
  'jq_hfk/jq_hfk_top.png': image(panel.width, panel.height, drawWords, { scale: 2 }),
  'jq_hfk/jq_hfk_fan1.png': image(80, 80, drawFlower),
  'jq_hfk/jq_hfk_fan2.png': image(80, 80, drawBurr),
  'jq_hfk/jq_hfk_fan3.png': image(80, 80, drawStar),
  'jq_hfk/jq_hfk_fan4.png': image(80, 80, drawBug),
  'jq_hfk/jq_hfk_pointer.png': image(80, 80, drawPinwheel),
  'jq_hfk/jq_hfk_bite.mp3': pop(6),
  'jq_hfk/jq_hfk_crash.mp3': wrong(),
} satisfies Art
