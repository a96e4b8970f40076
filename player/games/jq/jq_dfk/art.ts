import { panel as drawPanel } from '../../../../art/boards.ts'
import { colours, shade } from '../../../../art/colours.ts'
import { type Art, type Brush, image } from '../../../../art/drawing.ts'
import { emoji } from '../../../../art/figures.ts'
import { box, disc, fill, polygon } from '../../../../art/shapes.ts'
import { scorePanel } from '../score-words.art.ts'
import { tallStage } from '../stages.art.ts'
import { grid, panel, scores } from './measures.ts'

/** Columns in two tones, the runner's row below, and a panel over the first row, in which no rock shows yet. */
function drawField(g: Brush) {
  g.translate(512, 0)
  const { left, top, columns, rows, across, down } = grid
  fill(g, box(left - 14, top - 14, columns * across + 24, rows * down + 24, 22), colours.brown, { rim: 3 })
  for (let column = 0; column < columns; column++) {
    g.fillStyle = column % 2 ? '#fdf0d2' : '#f6e2b8'
    g.fillRect(left - 2 + column * across, top, across, (rows - 1) * down)
    g.fillStyle = column % 2 ? '#bfe39a' : '#a9d681'
    g.fillRect(left - 2 + column * across, top + (rows - 1) * down, across, down)
  }
  drawPanel(g, 60, 64, 344, 60, { rim: colours.orange, radius: 26, border: 5 })
}

function drawRock(g: Brush) {
  const rock = polygon([
    [10, 22],
    [26, 4],
    [50, 6],
    [63, 24],
    [61, 50],
    [44, 63],
    [18, 62],
    [3, 46],
  ])
  fill(g, rock, '#7d859c', { rim: 2, rimColour: colours.ink })
  for (const side of [-1, 1]) {
    fill(g, disc(33 + side * 11, 34, 7), colours.white, { flat: true })
    fill(g, disc(33 + side * 9, 36, 4), colours.ink, { flat: true })
    g.strokeStyle = colours.ink
    g.lineWidth = 3.5
    g.beginPath()
    g.moveTo(33 + side * 19, 22)
    g.lineTo(33 + side * 5, 28)
    g.stroke()
  }
  g.strokeStyle = shade('#7d859c', -0.6)
  g.beginPath()
  g.arc(33, 56, 8, Math.PI + 0.4, -0.4)
  g.stroke()
}

export default {
  'jq_dfk/jq_dfk_stage_{ratio}.png': tallStage('forest'),
  'jq_dfk/jq_dfk_bg.png': image(1024, 768, drawField, { scale: 2 }),
  'jq_dfk/jq_dfk_top.png': scorePanel(panel, scores),
  'jq_dfk/jq_dfk_drop.png': image(grid.size, grid.size, drawRock, { scale: 2 }),
  'jq_dfk/jq_dfk_player.png': image(grid.size, grid.size, g => emoji(g, 'chipmunk', 33, 33, 64), { scale: 2 }),
  'jq_dfk/jq_dfk_circle.png': image(44, 44, g => emoji(g, 'chestnut', 22, 22, 42), { scale: 2 }),
} satisfies Art
