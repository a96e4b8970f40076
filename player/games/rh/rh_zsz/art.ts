import { type Art, atlas, each, image } from '../../../../art/drawing.ts'
import { inOneColour } from '../../../../art/figures.ts'
import { box } from '../../../../art/shapes.ts'
import { right, wrong } from '../../../../art/sound.ts'
import { text } from '../../../../art/text.ts'
import { darkKeys } from '../dots/field.ts'
import { hidden } from '../dots/shapes.art.ts'

const digits = '0123456789'

/** Buttons out of which the digit is cut, so that the page shows through it. */
const buttons = (name: string, colour: string) =>
  each(digits, digit => [
    `ChooseBtn${name} instance 1000${digit}`,
    image(
      86,
      86,
      g =>
        inOneColour(g, colour, g => {
          g.fill(box(0, 0, 86, 86, 20))
          g.globalCompositeOperation = 'destination-out'
          text(g, digit, 43, 43, 76)
        }),
      { scale: 2 },
    ),
  ])

export default {
  'rh_zsz/rh_zsz_bg.png': atlas(
    each(digits, digit => [
      `Picture Bg1000${digit}`,
      hidden(300, 300, darkKeys, (g, x, y) => text(g, digit, x, y, 330)),
    ]),
  ),
  'rh_zsz/rh_zsz_num.png': atlas({ ...buttons('Red', '#660000'), ...buttons('Blue', '#000066') }),
  'rh_zsz/rh_zsz_right.mp3': right(7),
  'rh_zsz/rh_zsz_wrong.mp3': wrong(7),
} satisfies Art
