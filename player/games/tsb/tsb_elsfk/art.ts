import { panel } from '../../../../art/boards.ts'
import { colours, shade } from '../../../../art/colours.ts'
import { type Art, type Brush, image, sheet } from '../../../../art/drawing.ts'
import { emoji } from '../../../../art/figures.ts'
import { scene, WIDEST } from '../../../../art/scenes.ts'
import { box, fill } from '../../../../art/shapes.ts'
import { onMagenta } from '../../../stage/glasses.ts'
import { next, numberEnd, rows } from './measures.ts'

const SQUARE = 32
const well = { x: -160, y: 64, width: 320, height: 640 }
const nextField = { x: next.across - 76, y: next.down - 76, width: 152, height: 152 }

/** With `hasHoles`, for red/blue glasses, the fields for blocks are transparent: the page itself is their ground. */
function drawStage(g: Brush, end: number, hasHoles: boolean) {
  scene(g, 'city', WIDEST, 768, 4)
  g.translate(WIDEST / 2, 0)
  const board = { colour: shade(colours.purple, -0.6), rim: colours.purple, radius: 24, border: 8 }
  panel(g, well.x - 18, well.y - 18, well.width + 36, well.height + 36, board)
  panel(g, nextField.x - 20, 42, nextField.width + 40, nextField.y + nextField.height - 22, board)
  for (const [icon, y] of [
    ['bar-chart', rows.level],
    ['star', rows.score],
  ] as const) {
    fill(g, box(end - 72, y - 20, 84, 40, 20), colours.ink, { flat: true })
    emoji(g, icon, end - 94, y, 40)
  }
  for (const { x, y, width, height } of [well, nextField]) {
    g.globalCompositeOperation = hasHoles ? 'destination-out' : 'source-over'
    g.fillStyle = '#1a1333'
    g.fillRect(x, y, width, height)
  }
  g.globalCompositeOperation = 'source-over'
  g.fillStyle = hasHoles ? 'rgba(40, 0, 40, 0.16)' : 'rgba(255, 255, 255, 0.1)'
  for (let x = well.x + SQUARE; x < well.x + well.width; x += SQUARE) g.fillRect(x - 1, well.y, 2, well.height)
  for (let y = well.y + SQUARE; y < well.y + well.height; y += SQUARE) g.fillRect(well.x, y - 1, well.width, 2)
}

const stage = (end: number, hasHoles: boolean) =>
  image(WIDEST, 768, g => drawStage(g, end, hasHoles), { scale: 1.5, fewColours: true })

export default {
  'tsb_elsfk/tsb_elsfk_bg.png': stage(numberEnd.halves, false),
  'tsb_elsfk/tsb_elsfk_bg_hl.png': stage(numberEnd.glasses, true),
  // Frames 0 to 2 are blocks for the left eye, frames 3 and 4 for the right one.
  'tsb_elsfk/square.png': sheet(43, 43, (g, { frame }) => {
    const colour = [colours.red, colours.yellow, colours.green, colours.blue, colours.pink][frame]
    fill(g, box(2, 2, 39, 39, 8), colour, { rim: 2, rimColour: colours.white })
    fill(g, box(11, 11, 21, 21, 5), shade(colour, 0.45), { flat: true })
  }),
  'tsb_elsfk/square_hl.png': sheet(43, 43, (g, { frame }) => {
    fill(g, box(1, 1, 41, 41, 6), [onMagenta.left, onMagenta.right][frame], { flat: true })
    g.globalCompositeOperation = 'destination-out'
    g.globalAlpha = 0.4
    g.lineWidth = 4
    g.strokeRect(10, 10, 23, 23)
  }),
} satisfies Art
