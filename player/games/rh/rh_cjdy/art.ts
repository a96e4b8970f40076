import { eyeBlue, eyeRed } from '../../../../art/colours.ts'
import { type Art, atlas, each, image } from '../../../../art/drawing.ts'
import { emoji, inOneColour } from '../../../../art/figures.ts'
import { right, wrong } from '../../../../art/sound.ts'

const pictures = ['tiger-face', 'rocket', 'lady-beetle', 'sailboat', 'cupcake', 'turtle']

const frames = (name: string, colour: string) =>
  each(pictures, (picture, k) => [
    `Picture${name} instance 1000${k}`,
    image(130, 130, g => inOneColour(g, colour, on => emoji(on, picture, 65, 65, 126), { detail: 0.7 }), { scale: 2 }),
  ])

export default {
  'rh_cjdy/rh_cjdy.png': atlas({ ...frames('Red', eyeRed), ...frames('Blue', eyeBlue) }),
  'rh_cjdy/rh_cjdy_right.mp3': right(2),
  'rh_cjdy/rh_cjdy_wrong.mp3': wrong(2),
} satisfies Art
