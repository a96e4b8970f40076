import { colours, shade } from '../../../../art/colours.ts'
import type { Brush } from '../../../../art/drawing.ts'
import { emoji } from '../../../../art/figures.ts'
import { polygon } from '../../../../art/shapes.ts'
import { sheetCardsArt } from '../../shared/flashed-cards/flashed-cards.art.ts'

const things = [
  ['ferris-wheel', 170, 570, 300, 0],
  ['balloon', 120, 180, 150, -8],
  ['balloon', 250, 130, 120, 8],
  ['carousel-horse', 1200, 590, 250, 0],
  ['popcorn', 1230, 200, 150, 10],
] as const

/** Rays from the middle, about which the board turns. */
function drawFair(g: Brush) {
  const rays = 24
  const end = (k: number): [number, number] => {
    const angle = (2 * Math.PI * k) / rays
    return [683 + 900 * Math.cos(angle), 384 + 900 * Math.sin(angle)]
  }
  g.fillStyle = '#ffe9b0'
  g.fillRect(0, 0, 1366, 768)
  g.fillStyle = shade(colours.orange, 0.6)
  for (let k = 0; k < rays; k += 2) g.fill(polygon([[683, 384], end(k), end(k + 1)]))
  for (const [name, x, y, size, turn] of things) emoji(g, name, x, y, size, { turn })
}

export default sheetCardsArt('jq_xzjyfp', { figure: 'lion', colour: colours.purple, ground: drawFair }, 3)
