import { panel } from '../../../../art/boards.ts'
import { colours, shade } from '../../../../art/colours.ts'
import { type Art, type Brush, each, image } from '../../../../art/drawing.ts'
import { disc, fill, polygon } from '../../../../art/shapes.ts'
import { click, right } from '../../../../art/sound.ts'
import { scorePanel } from '../score-words.art.ts'
import { wideStage } from '../stages.art.ts'
import { figures } from './figures.ts'
import { corner, figure, scores } from './measures.ts'
import { pieces, TURN } from './pieces.ts'

const tones = ['#ffcd2e', '#2f6fd6', '#ff8fb8', '#1f9d6b', '#ff8a3c', '#7a4fd0', '#7fd0ff']

function drawBoard(g: Brush) {
  panel(g, corner[0] - 24, corner[1] - 18, 674, 62, { rim: colours.orange, radius: 30, border: 5 })
  panel(g, -496, 108, 694, 620, { colour: '#fffaf0', rim: colours.orange, radius: 34, border: 7 })
  panel(g, 206, 108, 306, 620, { colour: '#fff0cc', rim: colours.orange, radius: 34, border: 7 })
}

/** Paints all pieces with broad dark rims, then again in a light colour, so that only the outer rim stays. */
function drawFigure(g: Brush, places: (typeof figures)[number]) {
  g.translate(figure.width / 2 - (512 + figure.x), figure.height / 2 - figure.y)
  const draw = (paint: (shape: ReturnType<typeof polygon>) => void) => {
    for (const [n, { corners, pivot, width, height, angle }] of pieces.entries()) {
      const { x, y, turns } = places[n][0]
      g.save()
      g.translate(x, y)
      g.rotate(((angle + TURN * turns) * Math.PI) / 180)
      g.translate(-pivot[0] * width, -pivot[1] * height)
      paint(polygon(corners))
      g.restore()
    }
  }
  g.lineJoin = 'round'
  for (const [colour, line] of [
    ['#6b5a86', 8],
    ['#d8cdea', 2],
  ] as const) {
    draw(shape => {
      g.strokeStyle = g.fillStyle = colour
      g.lineWidth = line
      g.stroke(shape)
      g.fill(shape)
    })
  }
}

/** An arrow that goes round, the way the piece turns. */
function drawButton(g: Brush) {
  fill(g, disc(16, 16, 15), colours.white, { flat: true, rim: 1, rimColour: colours.ink })
  g.strokeStyle = g.fillStyle = colours.ink
  g.lineWidth = 3.5
  g.beginPath()
  g.arc(16, 17.5, 7.5, Math.PI, -Math.PI / 2, true)
  g.stroke()
  const tip = polygon([
    [6.5, 10],
    [16.5, 3.5],
    [16.5, 16.5],
  ])
  g.fill(tip)
}

export default {
  'jq_qqb/jq_qqb_bg_{ratio}.png': wideStage('beach', 1.9, drawBoard),
  'jq_qqb/jq_qqb_top.png': scorePanel({ corner, width: 640, height: 30 }, scores),
  'jq_qqb/jq_qqb_button.png': image(32, 32, drawButton, { scale: 2 }),
  ...each(pieces, ({ corners, width, height }, i) => [
    `jq_qqb/jq_qqb_type${i + 1}.png`,
    image(
      width,
      height,
      g => {
        const shape = polygon(corners)
        fill(g, shape, tones[i])
        g.clip(shape)
        g.strokeStyle = shade(tones[i], -0.4)
        g.lineWidth = 3
        g.stroke(shape)
      },
      { scale: 2 },
    ),
  ]),
  ...each(figures, (places, i) => [
    `jq_qqb/jq_qqb_geometry${i + 1}.png`,
    image(figure.width, figure.height, g => drawFigure(g, places), { scale: 2 }),
  ]),
  'jq_qqb/jq_qqb_right.mp3': right(),
  'jq_qqb/jq_qqb_rotate.mp3': click(),
} satisfies Art
