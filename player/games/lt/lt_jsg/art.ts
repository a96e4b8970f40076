import { colours, eyeBlue, eyeRed } from '../../../../art/colours.ts'
import { type Art, type Brush, image } from '../../../../art/drawing.ts'
import { emoji, inOneColour } from '../../../../art/figures.ts'
import { box, fill, star } from '../../../../art/shapes.ts'
import { right, wrong } from '../../../../art/sound.ts'
import { nightScene, rimmed } from '../pictures.art.ts'
import { fruits } from './fruits.ts'

const steel = '#46507a'
const light = '#8f9ccc'

/** Black inside: the two eyes' images add up only on black. */
function panel(g: Brush) {
  fill(g, box(3, 3, 908, 739, 36), '#000000', { flat: true, rim: 3, rimColour: light })
  fill(g, box(377, 3, 160, 44, 18), steel, { rim: 3, rimColour: light })
  fill(g, star(402, 25, 14), colours.yellow, { rim: 2 })
}

/** The front of a crate, three boards high. */
function crate(g: Brush) {
  g.lineWidth = 7
  g.lineJoin = 'round'
  g.stroke(box(4, 4, 121, 66, 12))
  for (const y of [26, 48]) g.fillRect(4, y - 2, 121, 4)
}

const crateIn = (colour: string, height: number) =>
  image(
    129,
    height,
    g => {
      g.strokeStyle = g.fillStyle = colour
      crate(g)
    },
    { scale: 2 },
  )

const art: Art = {
  'lt_jsg/lt_jsg_bg_1.png': image(1300, 540, g => nightScene(g, 'farm', 1300, 540, { grey: true }), {
    fewColours: true,
  }),
  'lt_jsg/lt_jsg_panel.png': image(914, 745, panel, { scale: 1.5 }),
  // The red picture is higher than the blue one, but transparent below, so that both melt into one crate.
  'lt_jsg/lt_jsg_frame_red.png': crateIn(eyeRed, 87),
  'lt_jsg/lt_jsg_frame_blue.png': crateIn(eyeBlue, 74),
  'lt_jsg/lt_jsg_frame_normal.png': crateIn(colours.wood, 87),
  'lt_jsg/lt_jsg_right.mp3': right(4),
  'lt_jsg/lt_jsg_wrong.mp3': wrong(2),
}

for (const [k, { width, height, figure, size, turn }] of fruits.entries()) {
  const picture = (g: Brush) => rimmed(g, on => emoji(on, figure, width / 2, height / 2, size, { turn }))
  const forOneEye = (colour: string) => (g: Brush) => inOneColour(g, colour, picture, { detail: 0.5 })
  art[`lt_jsg/lt_jsg_fruit_normal${k + 1}.png`] = image(width, height, picture, { scale: 2 })
  art[`lt_jsg/lt_jsg_fruit_red${k + 1}.png`] = image(width, height, forOneEye(eyeRed), { scale: 2 })
  art[`lt_jsg/lt_jsg_fruit_blue${k + 1}.png`] = image(width, height, forOneEye(eyeBlue), { scale: 2 })
}

export default art
