import { colours, shade } from '../../../../art/colours.ts'
import type { Brush } from '../../../../art/drawing.ts'
import { emoji } from '../../../../art/figures.ts'
import { box, fill } from '../../../../art/shapes.ts'
import { sheetCardsArt } from '../../shared/flashed-cards/flashed-cards.art.ts'

/** They lie on the table, beside the mat. */
const things = [
  ['crayon', 130, 130, 150, 20],
  ['cookie', 290, 330, 130, 0],
  ['red-apple', 140, 590, 180, -10],
  ['pencil', 1230, 160, 170, 40],
  ['teacup-without-handle', 1080, 370, 140, 0],
  ['teddy-bear', 1220, 600, 210, 8],
] as const

function drawTable(g: Brush) {
  const planks = 6
  const high = 768 / planks
  for (let k = 0; k < planks; k++) {
    const colour = shade(colours.wood, k % 2 ? 0.12 : 0.2)
    g.fillStyle = colour
    g.fillRect(0, k * high, 1366, high + 1)
    g.fillStyle = shade(colour, -0.22)
    g.fillRect(0, k * high, 1366, 3)
    for (const x of [260 + ((k * 470) % 1100), 40 + ((k * 310) % 1250)]) g.fillRect(x, k * high, 3, high)
  }
  fill(g, box(363, 144, 640, 480, 60), shade(colours.teal, -0.1), { rim: 3, rimColour: shade(colours.brown, -0.3) })
  fill(g, box(379, 160, 608, 448, 46), colours.cream, { flat: true })
  g.strokeStyle = shade(colours.teal, 0.3)
  g.lineWidth = 4
  g.stroke(box(391, 172, 584, 424, 36))
  for (const [name, x, y, size, turn] of things) emoji(g, name, x, y, size, { turn })
}

export default sheetCardsArt('jq_jyfp', { figure: 'cat-face', colour: colours.blue, ground: drawTable }, 1)
