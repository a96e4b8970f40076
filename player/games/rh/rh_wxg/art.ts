import { colours, eyeBlue, eyeRed, shade } from '../../../../art/colours.ts'
import { type Art, type Brush, image, sheet } from '../../../../art/drawing.ts'
import { emoji, inOneColour } from '../../../../art/figures.ts'
import { WIDEST } from '../../../../art/scenes.ts'
import { right, wrong } from '../../../../art/sound.ts'
import { stamp } from '../../../../art/stamps.ts'

const foods = ['meat-on-bone', 'cheese-wedge', 'poultry-leg', 'bone', 'cut-of-meat', 'hot-dog']

/** Black and white: on a magenta page each eye would miss parts of a brown dog. */
const dog = (g: Brush, y: number, turn: number) => {
  const figure = (grow: number) => (on: Brush) => {
    for (let angle = 0; angle < 2 * Math.PI; angle += Math.PI / 8) {
      emoji(on, 'dog', 103 + grow * Math.cos(angle), y + grow * Math.sin(angle), 150, { turn })
    }
  }
  inOneColour(g, '#000000', figure(4))
  inOneColour(g, '#ffffff', figure(0))
  inOneColour(g, '#000000', figure(0), { detail: 1, bright: true })
}

export default {
  'rh_wxg/rh_wxg_food_hl.png': sheet(262, 262, (g, { frame }) =>
    stamp(g, frame < foods.length ? eyeRed : eyeBlue, foods[frame % foods.length], 131, 131, 262),
  ),
  'rh_wxg/rh_wxg_food_regular.png': sheet(262, 262, (g, { frame }) => emoji(g, foods[frame], 131, 131, 250)),

  // The dog jumps for joy.
  'rh_wxg/rh_wxg_xg.png': sheet(206, 182, (g, { frame, frames }) => {
    const up = Math.sin((Math.PI * frame) / frames)
    dog(g, 101 - 18 * up, -8 * up)
  }),

  // A mown lawn. Its stripes are level: eyes that meet on an upright line wouldn't turn for the food.
  'rh_wxg/rh_wxg_bg1.png': image(
    WIDEST,
    768,
    g => {
      for (let k = 0; k < 8; k++) {
        g.fillStyle = shade(colours.green, k % 2 ? 0.45 : 0.55)
        g.fillRect(0, k * 96, WIDEST, 96)
      }
    },
    { scale: 2, fewColours: true },
  ),
  // The game loads one of these two pictures, but never shows it.
  'rh_wxg/rh_wxg_panel.png': image(1, 1, () => {}),
  'rh_wxg/rh_wxg_bg_regular.png': image(1, 1, () => {}),

  'rh_wxg/rh_wxg_right.mp3': right(-2),
  'rh_wxg/rh_wxg_wrong.mp3': wrong(-2),
} satisfies Art
