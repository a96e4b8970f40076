import { colours, shade } from '../../../../art/colours.ts'
import type { Brush } from '../../../../art/drawing.ts'
import { emoji } from '../../../../art/figures.ts'
import { dice } from '../../../../art/scenes.ts'
import { fill, star } from '../../../../art/shapes.ts'
import { eyeCardsArt } from '../../shared/flashed-cards/flashed-cards.art.ts'

/** A magician's things, left and right of the board. */
const things = [
  ['magic-wand', 150, 190, 130, -20],
  ['top-hat', 175, 600, 220, 0],
  ['crystal-ball', 1190, 600, 200, 0],
  ['dove', 1210, 200, 150, 0],
] as const

function drawStage(g: Brush) {
  g.fillStyle = '#000'
  g.fillRect(0, 0, 1366, 768)
  const roll = dice(4)
  for (let k = 0; k < 46; k++) {
    const aside = roll(12, 300)
    const glitter = star(k % 2 ? aside : 1366 - aside, roll(12, 756), roll(4, 13), { points: 4, inner: 0.3 })
    fill(g, glitter, shade(colours.purple, roll(-0.5, -0.1)), { flat: true })
  }
  for (const [name, x, y, size, turn] of things) emoji(g, name, x, y, size, { turn })
}

export default eyeCardsArt('tsb_jyfp', { figure: 'rabbit-face', colour: colours.purple, ground: drawStage })
