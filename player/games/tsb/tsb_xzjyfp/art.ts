import { colours, shade } from '../../../../art/colours.ts'
import type { Brush } from '../../../../art/drawing.ts'
import { emoji } from '../../../../art/figures.ts'
import { disc, fill } from '../../../../art/shapes.ts'
import { eyeCardsArt } from '../../shared/flashed-cards/flashed-cards.art.ts'

const things = [
  ['ringed-planet', 165, 170, 180, 0],
  ['rocket', 180, 600, 160, 10],
  ['globe-showing-europe-africa', 1200, 190, 150, 0],
  ['flying-saucer', 1190, 600, 180, 0],
] as const

/** Stars along the arms of a whirl, since in this game the board turns. */
function drawWhirl(g: Brush) {
  g.fillStyle = '#000'
  g.fillRect(0, 0, 1366, 768)
  for (let arm = 0; arm < 6; arm++) {
    for (let k = 0; k < 34; k++) {
      const far = 250 + 18 * k
      const angle = (arm * Math.PI) / 3 + 0.055 * k
      const [x, y] = [683 + far * Math.cos(angle), 384 + far * Math.sin(angle)]
      fill(g, disc(x, y, 2 + 4 * ((k * 7) % 5) * 0.25), shade(colours.purple, -0.45 + 0.1 * (k % 4)), { flat: true })
    }
  }
  for (const [name, x, y, size, turn] of things) emoji(g, name, x, y, size, { turn })
}

export default eyeCardsArt('tsb_xzjyfp', { figure: 'alien', colour: colours.blue, ground: drawWhirl }, 2)
