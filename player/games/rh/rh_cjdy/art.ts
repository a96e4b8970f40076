import { eyeBlue, eyeRed } from '../../../../art/colours.ts'
import { type Art, atlas, each, image } from '../../../../art/drawing.ts'
import { right, wrong } from '../../../../art/sound.ts'
import { stamp } from '../../../../art/stamps.ts'

const pictures = ['panda-face', 'rocket', 'lady-beetle', 'sailboat', 'cupcake', 'turtle']

const frames = (name: string, colour: string) =>
  each(pictures, (picture, k) => [
    `Picture${name} instance 1000${k}`,
    image(130, 130, g => stamp(g, colour, picture, 65, 65, 130), { scale: 2 }),
  ])

export default {
  'rh_cjdy/rh_cjdy.png': atlas({ ...frames('Red', eyeRed), ...frames('Blue', eyeBlue) }),
  'rh_cjdy/rh_cjdy_right.mp3': right(2),
  'rh_cjdy/rh_cjdy_wrong.mp3': wrong(2),
} satisfies Art
