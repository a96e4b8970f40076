import { panel as drawPanel } from '../../../../art/boards.ts'
import { colours, shade } from '../../../../art/colours.ts'
import { type Art, type Brush, each, image, type Point, sheet } from '../../../../art/drawing.ts'
import { outlines } from '../../../../art/outlines.ts'
import { ball, box, disc, fill, polygon, star } from '../../../../art/shapes.ts'
import type { Box } from '../../shared/contact.ts'
import { scorePanel } from '../score-words.art.ts'
import { shapeOf } from './info.ts'
import { field, levels } from './mazes.ts'
import { panel, scores } from './measures.ts'
import { wallsOf } from './walls.ts'

const numbers = levels.map((_, k) => k + 1)

/** Where a wall lies in the picture of its maze. */
const within = ({ left, right, top, bottom }: Box): Box => ({
  left: left - field.left,
  right: right - field.left,
  top: top - field.top,
  bottom: bottom - field.top,
})

const cornersOf = ({ left, right, top, bottom }: Box): Point[] => [
  [left, top],
  [right, top],
  [right, bottom],
  [left, bottom],
]

/** Light pipes between dark walls. The ball mustn't touch anything that looks like a wall. */
function drawMaze(g: Brush, number: number) {
  g.fillStyle = '#fff7e2'
  g.fillRect(0, 0, 800, 600)
  const walls = wallsOf(number).map(within)
  g.fillStyle = '#2f5d50'
  for (const { left, right, top, bottom } of walls) g.fillRect(left, top, right - left, bottom - top)
  g.save()
  g.beginPath()
  for (const { left, right, top, bottom } of walls) g.rect(left, top, right - left, bottom - top)
  g.clip()
  g.fillStyle = '#3d7766'
  for (let y = 8; y < 600; y += 22) {
    for (let x = (y % 4) * 7; x < 800; x += 26) g.fillRect(x, y, 13, 3)
  }
  g.restore()
}

/** Only the ball itself, 60 pixels wide, can touch walls, not the glow or the star around it. */
function drawBall(g: Brush, frame: number) {
  const bumped = frame > 0
  const light = g.createRadialGradient(55, 50, 24, 55, 50, 50)
  light.addColorStop(0, bumped ? 'rgba(255, 80, 60, 0.7)' : 'rgba(255, 160, 30, 0.6)')
  light.addColorStop(1, 'rgba(255, 160, 30, 0)')
  g.fillStyle = light
  g.fillRect(0, 0, 110, 101)
  if (frame === 2) fill(g, star(55, 50, 44, { points: 9, inner: 0.6 }), colours.yellow, { rim: 2 })
  ball(g, 55, 50, 30, bumped ? colours.red : colours.orange)
}

export default {
  'jq_gd/jq_gd_bg.png': image(
    1024,
    768,
    g => {
      fill(g, box(field.left - 22, field.top - 22, 844, 644, 26), colours.wood, { rim: 4 })
      drawPanel(g, 512 - 238, 22, 714, 64, { rim: colours.green, radius: 30, border: 6 })
    },
    { scale: 2 },
  ),
  'jq_gd/jq_gd_top.png': scorePanel(panel, scores),
  'jq_gd/jq_gd_start.png': image(116, 116, g => {
    fill(g, disc(58, 58, 54), colours.green, { rim: 4 })
    const triangle = polygon([
      [42, 30],
      [88, 58],
      [42, 86],
    ])
    fill(g, triangle, colours.white, { flat: true })
  }),
  'jq_gd/jq_gd_ball.png': sheet(110, 101, (g, { frame }) => drawBall(g, frame)),
  // Small, so that the ball can slip past.
  'jq_gd/jq_gd_square.png': image(52, 52, g => {
    fill(g, box(2, 2, 48, 48, 7), colours.purple, { rim: 3, rimColour: colours.ink })
    fill(g, disc(26, 26, 10), shade(colours.purple, 0.7), { flat: true })
  }),
  'jq_gd/jq_gd_star.png': image(40, 40, g =>
    fill(g, star(20, 21, 18), colours.yellow, { rim: 2, rimColour: colours.red }),
  ),
  ...each(numbers, number => [
    `jq_gd/pipeline2/${shapeOf(number)}.png`,
    image(800, 600, g => drawMaze(g, number), { scale: 2, fewColours: true }),
  ]),
  'jq_gd/jq_gd_pipeline2.json': outlines(
    Object.fromEntries(numbers.map(number => [shapeOf(number), wallsOf(number).map(wall => cornersOf(within(wall)))])),
    2,
  ),
} satisfies Art
