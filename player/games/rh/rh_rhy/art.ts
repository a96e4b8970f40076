import { eyeBlue, eyeRed } from '../../../../art/colours.ts'
import { type Art, type Brush, each, image, sheet } from '../../../../art/drawing.ts'
import { WIDEST } from '../../../../art/scenes.ts'
import { box, polygon } from '../../../../art/shapes.ts'
import { stamp } from '../../../../art/stamps.ts'
import { text } from '../../../../art/text.ts'

/** From design pixels to those of a screen 1080 high. */
const forScreen = { scale: 1080 / 768 }
const PICTURE = 280
const TRACK = { width: 690, height: 34 }

const words = {
  cn: '把图片看成一幅，滑块即将出现',
  tw: '把圖片看成一幅，滑塊即將出現',
  en: 'See it as one. Slider comes in',
}

// A white or grey box with a black rim: on a magenta page each eye would miss parts of a coloured one.
function boxed(g: Brush, x: number, y: number, width: number, height: number, colour: string) {
  g.fillStyle = '#000000'
  g.fill(box(x, y, width, height, height / 2))
  g.fillStyle = colour
  g.fill(box(x + 4, y + 4, width - 8, height - 8, height / 2 - 4))
}

/** Pictures for one eye, one for each precision. */
const pictures = (eye: number, colour: string) =>
  each(['monkey-face', 'elephant', 'automobile', 'house', 'rooster'], (name, k) => [
    `rh_rhy/rh_rhy_lv${k + 1}_${eye}.png`,
    image(PICTURE, PICTURE, g => stamp(g, colour, name, PICTURE / 2, PICTURE / 2, PICTURE), forScreen),
  ])

export default {
  // The background has no upright edges: they would hold the eyes, which are to turn for the picture.
  'rh_rhy/rh_rhy_bg.png': image(
    WIDEST,
    768,
    g => {
      g.fillStyle = '#ff00ff'
      g.fillRect(0, 0, WIDEST, 768)
      g.fillStyle = '#d800d8'
      g.fillRect(0, 0, WIDEST, 112)
      g.fillRect(0, 656, WIDEST, 112)
    },
    { ...forScreen, fewColours: true },
  ),
  ...pictures(0, eyeRed),
  ...pictures(1, eyeBlue),

  // The slider's track. The wedge on it widens to the side that pulls the images apart.
  'rh_rhy/rh_rhy_button_bg.png': image(
    TRACK.width,
    TRACK.height,
    g => {
      const { width, height } = TRACK
      boxed(g, 0, 0, width, height, '#ffffff')
      g.fillStyle = '#808080'
      g.fill(
        polygon([
          [20, height / 2],
          [width - 20, height / 2 - 8],
          [width - 20, height / 2 + 8],
        ]),
      )
    },
    forScreen,
  ),
  'rh_rhy/rh_rhy_button.png': sheet(136, 78, (g, { frame }) => {
    boxed(g, 2, 2, 132, 74, frame ? '#808080' : '#ffffff')
    g.fillStyle = '#000000'
    for (const way of [-1, 1]) {
      g.fill(
        polygon([
          [68 + 44 * way, 39],
          [68 + 16 * way, 20],
          [68 + 16 * way, 58],
        ]),
      )
    }
  }),

  'rh_rhy/rh_rhy_text.png': image(
    430,
    40,
    (g, { lang }) => text(g, words[lang], 430, 20, 30, { colour: '#000000', align: 'right', width: 430 }),
    forScreen,
  ),
  'rh_rhy/rh_rhy_number.png': sheet(64, 48, (g, { frame, frames }) =>
    text(g, String(frames - frame), 32, 24, 46, { colour: '#000000' }),
  ),
} satisfies Art
