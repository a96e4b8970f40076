import { panel } from '../../../../art/boards.ts'
import { colours, shade } from '../../../../art/colours.ts'
import { type Art, type Brush, image, sheet } from '../../../../art/drawing.ts'
import { emoji } from '../../../../art/figures.ts'
import { progress } from '../../../../art/motion.ts'
import { box, disc, fill, star } from '../../../../art/shapes.ts'
import { hit, sound, voice } from '../../../../art/sound.ts'
import { wideStage } from '../stages.art.ts'

/** The grid in design pixels. Its middle is `aside` to the right of the table's, and as far below it. */
const grid = { cells: 14, cell: 45, aside: 4.5 }

const coat = { fur: '#a77c58', belly: '#e2bd97', tail: '#745244' }

function drawTable(g: Brush) {
  const side = grid.cells * grid.cell
  g.translate(340 + grid.aside - side / 2, 340 + grid.aside - side / 2)
  fill(g, box(-14, -14, side + 28, side + 28, 26), '#7db7dd', { rim: 3, rimColour: '#4a86b4' })
  for (let k = 0; k < grid.cells ** 2; k++) {
    const [column, row] = [k % grid.cells, Math.floor(k / grid.cells)]
    g.fillStyle = (column + row) % 2 ? '#d3edfa' : '#e9f7fd'
    g.fillRect(column * grid.cell, row * grid.cell, grid.cell, grid.cell)
  }
  // Gleams on the ice.
  g.strokeStyle = 'rgba(255, 255, 255, 0.8)'
  g.lineWidth = 7
  g.lineCap = 'round'
  for (const [x, y, length] of [
    [60, 150, 90],
    [95, 160, 45],
    [400, 470, 110],
    [445, 480, 60],
    [480, 90, 60],
  ]) {
    g.beginPath()
    g.moveTo(x, y)
    g.lineTo(x + length, y - length)
    g.stroke()
  }
}

function drawNut(g: Brush, x: number, y: number, radius: number, turn: number) {
  fill(g, disc(x, y, radius), '#9a4f22', { rim: 2 })
  g.save()
  g.clip(disc(x, y, radius))
  g.translate(x, y)
  g.rotate(turn)
  g.fillStyle = '#e6b877'
  g.fill(disc(0, radius * 0.95, radius * 0.75))
  g.strokeStyle = '#6b3212'
  g.lineWidth = 2
  for (const bend of [-0.8, 0, 0.8]) {
    g.beginPath()
    g.moveTo(0, -radius)
    g.quadraticCurveTo(bend * radius, -radius * 0.3, bend * radius * 0.8, radius * 0.5)
    g.stroke()
  }
  g.restore()
}

/** The squirrel pushes its nut to the left, painted in 140 × 84. */
function drawPushing(g: Brush, frame: number, frames: number) {
  const turn = (2 * Math.PI * frame) / frames
  for (const k of [0, 1, 2]) {
    const t = (frame / frames + k / 3) % 1
    g.globalAlpha = 1 - t
    fill(g, disc(95 + 40 * t, 78 - 14 * t, 3 + 3 * t), colours.white, { flat: true })
  }
  g.globalAlpha = 1
  emoji(g, 'chipmunk', 92, 43 - 2 * Math.abs(Math.sin(turn * 2)), 82, { turn: -8 })
  drawNut(g, 42, 64, 18, -turn)
}

const pushing = (width: number, height: number, flip: boolean) =>
  sheet(width, height, (g, { frame, frames }) => {
    g.scale(width / 140, height / 84)
    if (flip) {
      g.translate(140, 0)
      g.scale(-1, 1)
    }
    drawPushing(g, frame, frames)
  })

const oval = (g: Brush, x: number, y: number, rx: number, ry: number, colour: string) => {
  g.beginPath()
  g.ellipse(x, y, rx, ry, 0, 0, 2 * Math.PI)
  g.fillStyle = colour
  g.fill()
}

/** The squirrel from behind, walking away from us, painted in 80 × 80. */
function drawBack(g: Brush, frame: number, frames: number) {
  const sway = 3 * Math.sin((2 * Math.PI * frame) / frames)
  for (const side of [-1, 1]) oval(g, 44 + side * 13, 76 - Math.max(0, side * sway), 9, 4, coat.tail)
  oval(g, 44, 58, 20, 20, coat.fur)
  for (const side of [-1, 1]) oval(g, 44 + side * 11, 26, 6, 8, coat.fur)
  oval(g, 44, 37, 17, 14, coat.fur)
  oval(g, 44 + sway, 58, 10, 19, coat.tail)
  oval(g, 44 + sway * 2, 42, 13, 12, coat.tail)
  oval(g, 44 + sway * 2, 42, 7, 7, shade(coat.tail, 0.25))
}

/** The squirrel from the front, coming towards us, painted in 94 × 80. */
function drawFront(g: Brush, frame: number, frames: number) {
  const sway = 3 * Math.sin((2 * Math.PI * frame) / frames)
  oval(g, 74 + sway, 34, 12, 20, coat.tail)
  oval(g, 76 + sway, 18, 13, 12, coat.tail)
  oval(g, 52, 56, 22, 22, coat.fur)
  oval(g, 52, 60, 13, 17, coat.belly)
  for (const side of [-1, 1]) {
    oval(g, 52 + side * 14, 10, 6, 9, coat.fur)
    oval(g, 52 + side * 14, 11, 3, 5, coat.belly)
  }
  oval(g, 52, 26, 22, 18, coat.fur)
  for (const side of [-1, 1]) {
    oval(g, 52 + side * 10, 33, 9, 8, coat.belly)
    oval(g, 52 + side * 9, 22, 4, 5, colours.ink)
    oval(g, 51 + side * 9, 20, 1.5, 1.5, colours.white)
  }
  oval(g, 52, 30, 4, 3, colours.ink)
  for (const side of [-1, 1]) oval(g, 52 + side * 19, 56 + side * sway, 6, 9, coat.fur)
}

/** The hole has a flag, so that it's seen from afar. The nut drops in. */
function drawHole(g: Brush, frame: number, frames: number) {
  const t = progress(frame, 0, frames - 1)
  oval(g, 75, 82, 40, 28, '#5f9fc9')
  oval(g, 75, 84, 35, 23, '#1d3f63')
  if (t > 0 && t < 1) {
    g.save()
    g.beginPath()
    g.ellipse(75, 84, 35, 23, 0, 0, 2 * Math.PI)
    g.rect(0, 0, 125, 84)
    g.clip()
    drawNut(g, 75, 62 + 60 * t, 26 * (1 - 0.3 * t), 3 * t)
    g.restore()
  }
  fill(g, box(28, 6, 6, 78, 3), colours.white, { rim: 2, rimColour: colours.ink })
  const wave = 6 * Math.sin(6 * t)
  g.beginPath()
  g.moveTo(34, 8)
  g.quadraticCurveTo(60, 2 + wave, 88, 24)
  g.quadraticCurveTo(60, 24 + wave, 34, 42)
  g.fillStyle = colours.red
  g.fill()
}

/** Rocks and stumps in the snow. */
function drawObstacle(g: Brush, look: number) {
  emoji(g, look ? 'wood' : 'rock', 67, 62, 106)
  for (const [x, y, rx, ry] of [
    [40, 114, 26, 9],
    [76, 117, 34, 9],
    [102, 112, 20, 8],
  ])
    oval(g, x, y, rx, ry, colours.white)
}

/** Only the windmill's sails, and snow that blows to the left. The hub has a picture of its own. */
function drawWindmill(g: Brush, frame: number, frames: number) {
  const [x, y] = [230.5 + 108, 126]
  const t = frame / frames
  for (let k = 0; k < 7; k++) {
    const far = (t + k / 7) % 1
    g.globalAlpha = Math.sin(Math.PI * far)
    fill(g, star(210 - 190 * far, 30 + ((k * 53) % 90), 9, { points: 6, inner: 0.4, turn: 200 * far }), colours.white, {
      rim: 2,
      rimColour: '#7db7dd',
    })
  }
  g.globalAlpha = 1
  g.translate(x, y)
  for (let k = 0; k < 4; k++) {
    g.save()
    g.rotate((Math.PI / 2) * (k + t))
    fill(g, box(-4, 0, 8, 112, 4), colours.wood, { rim: 2 })
    fill(g, box(4, 28, 30, 82, 8), k % 2 ? colours.red : colours.yellow, { rim: 3 })
    g.restore()
  }
}

export default {
  // A sign gives room for the numbers.
  'jq_ssq/jq_ssq_bg_{ratio}.jpg': wideStage('snow', 1.96, g =>
    panel(g, 312, 184, 178, 156, { rim: colours.wood, border: 8, radius: 26 }),
  ),
  'jq_ssq/jq_ssq_table.png': image(680, 680, drawTable, { scale: 2 }),
  'jq_ssq/jq_ssq_windmill.png': sheet(461, 252, (g, { frame, frames }) => drawWindmill(g, frame, frames)),
  'jq_ssq/jq_ssq_roller.png': image(40, 40, g => fill(g, disc(20, 20, 16), colours.orange, { rim: 3 }), { scale: 2 }),
  'jq_ssq/jq_ssq_top.png': image(
    70,
    114,
    g => {
      emoji(g, 'bar-chart', 50, 17, 36)
      emoji(g, 'star', 50, 98, 38)
    },
    { scale: 2 },
  ),
  'jq_ssq/jq_ssq_left.png': pushing(225, 136, false),
  'jq_ssq/jq_ssq_right.png': pushing(178, 108, true),
  // The squirrel stands low in its frame, so that the nut shows above it.
  'jq_ssq/jq_ssq_up.png': sheet(134, 121, (g, { frame, frames }) => {
    g.scale(134 / 80, 121 / 80)
    g.translate(8, 15)
    g.scale(0.81, 0.81)
    drawBack(g, frame, frames)
  }),
  'jq_ssq/jq_ssq_down.png': sheet(171, 127, (g, { frame, frames }) => {
    g.scale(171 / 94, 127 / 80)
    drawFront(g, frame, frames)
  }),
  'jq_ssq/jq_ssq_ball.png': sheet(78, 113, (g, { frame, frames }) => {
    g.scale(78 / 64, 113 / 98)
    drawNut(g, 38, 46, 18, (2 * Math.PI * frame) / frames)
  }),
  'jq_ssq/jq_ssq_hole.png': sheet(125, 131, (g, { frame, frames }) => drawHole(g, frame, frames)),
  'jq_ssq/jq_ssq_obstacle.png': sheet(134, 127, (g, { frame }) => drawObstacle(g, frame)),
  'jq_ssq/jq_ssq_left_squirrel.png': image(90, 80, g => emoji(g, 'chipmunk', 45, 40, 78), { scale: 2 }),
  'jq_ssq/jq_ssq_right_squirrel.png': image(90, 80, g => emoji(g, 'chipmunk', 45, 40, 78, { flip: true }), {
    scale: 2,
  }),
  'jq_ssq/jq_ssq_bump.mp3': hit(3),
  'jq_ssq/jq_ssq_roll.mp3': sound([voice('wind', 'C5>E5:2 E5>C5:2', { beat: 0.15, volume: 0.5 })]),
} satisfies Art
