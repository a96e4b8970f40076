import { panel as drawPanel } from '../../../../art/boards.ts'
import { colours, shade } from '../../../../art/colours.ts'
import { type Art, type Brush, each, image, sheet } from '../../../../art/drawing.ts'
import { emoji } from '../../../../art/figures.ts'
import { swing } from '../../../../art/motion.ts'
import { box, disc, fill, star } from '../../../../art/shapes.ts'
import { scorePanel } from '../score-words.art.ts'
import { tallStage } from '../stages.art.ts'
import { panel, scores, walls } from './boards.ts'

const board = { width: 1036, height: 794 }
/** Where the game shows the board, in design pixels: a little wider and less high than it was drawn. */
const shown = { left: -522, top: -10, width: 1044, height: 786 }

/** A tray whose rim ends the round, with a place for the numbers on the lower rim. */
function drawBoard(g: Brush) {
  g.scale(board.width / shown.width, board.height / shown.height)
  g.translate(-shown.left, -shown.top)
  const tray = box(-510, 4, 1020, 762, 26)
  fill(g, tray, colours.wood, { rim: 3 })
  fill(g, box(-500, 16, 1000, 694, 14), '#fff8e6', { flat: true })
  g.strokeStyle = 'rgba(190, 150, 90, 0.25)'
  g.lineWidth = 2
  for (let y = 66; y < 700; y += 50) g.strokeRect(-494, y, 988, 0.1)
  drawPanel(g, -190, 714, 400, 50, { rim: colours.orange, radius: 24, border: 4 })
}

/** A hedge in a frame. */
function drawWall(g: Brush, width: number, height: number) {
  const radius = Math.min(10, width / 5)
  fill(g, box(1.5, 1.5, width - 3, height - 3, radius), '#2f9c4d', { rim: 1.5, rimColour: colours.ink })
  g.save()
  g.clip(box(3, 3, width - 6, height - 6, radius))
  for (let row = 0; row * 18 < height + 10; row++) {
    for (let x = row % 2 ? 0 : 13; x < width + 13; x += 26) {
      fill(g, disc(x, row * 18 + 8, 12), '#3cab58', { rim: 1, rimColour: '#257d3d' })
    }
  }
  g.restore()
}

/** A ring of dashes that turn. `inside` paints what it surrounds, such as the star of the goal. */
const ring = (size: number, colour: string, inside: (g: Brush) => void) =>
  sheet(size, size, (g, { frame, frames }) => {
    g.translate(size / 2, size / 2)
    g.fillStyle = shade(colour, 0.75)
    g.fill(disc(0, 0, 48))
    inside(g)
    g.rotate((2 * Math.PI * frame) / (8 * frames))
    g.strokeStyle = colour
    g.lineWidth = 9
    const dash = (2 * Math.PI * 48) / 16
    g.setLineDash([dash, dash])
    g.stroke(disc(0, 0, 48))
  })

/** Dots that show the way at the lowest level, where there are no walls. */
function drawGuide(g: Brush) {
  for (let k = 0; k <= 26; k++) {
    const t = k / 26
    const [x, y] = [16 + 680 * t, 230 - 214 * Math.cos(Math.PI * t)]
    fill(g, disc(x, y, 7), colours.orange, { flat: true })
  }
}

export default {
  'jq_qyfk/jq_qyfk_bg_{ratio}.jpg': tallStage('forest'),
  'jq_qyfk/jq_qyfk_score.png': image(board.width, board.height, drawBoard, { scale: 2 }),
  'jq_qyfk/jq_qyfk_top.png': scorePanel(panel, scores),
  'jq_qyfk/jq_qyfk_player.png': sheet(88, 75, (g, { frame, frames }) => {
    g.fillStyle = `rgba(255, 205, 46, ${0.25 + 0.45 * swing(frame / frames)})`
    g.fill(disc(44, 37.5, 37))
    emoji(g, 'lady-beetle', 44, 37.5, 68)
  }),
  'jq_qyfk/jq_qyfk_follow.png': image(88, 75, g => emoji(g, 'beetle', 44, 37.5, 70)),
  'jq_qyfk/jq_qyfk_circle1.png': ring(112, colours.blue, () => {}),
  'jq_qyfk/jq_qyfk_circle2.png': ring(113, colours.orange, g => fill(g, star(0, 0, 34), colours.yellow, { rim: 2 })),
  'jq_qyfk/jq_qyfk_creat1_line.png': image(712, 460, drawGuide, { scale: 2 }),
  ...each(Object.entries(walls), ([wall, [width, height]]) => [
    `jq_qyfk/jq_qyfk_${wall}.png`,
    image(width, height, g => drawWall(g, width, height), { scale: 2 }),
  ]),
} satisfies Art
