import { colours } from '../../../../art/colours.ts'
import { type Art, atlas, type Brush, each, image } from '../../../../art/drawing.ts'
import { emoji, inOneColour } from '../../../../art/figures.ts'
import { dice } from '../../../../art/scenes.ts'
import { box } from '../../../../art/shapes.ts'
import { right, wrong } from '../../../../art/sound.ts'
import { stamp } from '../../../../art/stamps.ts'

const figures = ['owl', 'rocket', 'turtle', 'butterfly', 'snowman', 'guitar', 'penguin']
/** Emojis that adorn the frames around the figures, one kind for each frame. */
const ornaments = ['maple-leaf', 'star', 'droplet', 'tulip', 'snowflake', 'musical-note', 'fish']

const FIGURE = 160
const FRAME = 290
/** Side of a frame's opening: large enough that the figure in it never touches the frame, whatever their depths. */
const WINDOW = FIGURE + 16

function frame(g: Brush, colour: string, ornament: (x: number, y: number, turn: number) => void) {
  g.fillStyle = colour
  g.fill(box(0, 0, FRAME, FRAME, 40))
  const roll = dice()
  const places = [0, 1, 2, 3].map(k => 31 + (k * (FRAME - 62)) / 3)
  for (const [row, y] of places.entries()) {
    for (const [column, x] of places.entries()) {
      // Each ornament is turned another way: the eyes mustn't take one for its neighbour.
      if (row % 3 === 0 || column % 3 === 0) ornament(x, y, roll(-60, 60))
    }
  }
  g.globalCompositeOperation = 'destination-out'
  g.fill(box((FRAME - WINDOW) / 2, (FRAME - WINDOW) / 2, WINDOW, WINDOW, 30))
}

type PaintOne = (g: Brush, name: string) => void

const pictures = (figure: PaintOne, frame: PaintOne) =>
  atlas({
    ...each(figures, (name, k) => [
      `Picture instance 1000${k}`,
      image(FIGURE, FIGURE, g => figure(g, name), { scale: 2 }),
    ]),
    ...each(ornaments, (name, k) => [
      `PictureBg instance 1000${k}`,
      image(FRAME, FRAME, g => frame(g, name), { scale: 2 }),
    ]),
  })

/** Pictures in one eye's colour, darker than the page. The frames have holes in the form of ornaments. */
const inColour = (colour: string) =>
  pictures(
    (g, name) => stamp(g, colour, name, FIGURE / 2, FIGURE / 2, FIGURE),
    (g, name) =>
      frame(g, colour, (x, y, turn) => {
        g.globalCompositeOperation = 'destination-out'
        inOneColour(g, colour, g => emoji(g, name, x, y, 50, { turn }))
      }),
  )

/** For screens on which each eye has a half, on black. */
const inFullColour = pictures(
  (g, name) => emoji(g, name, FIGURE / 2, FIGURE / 2, FIGURE),
  (g, name) => frame(g, colours.cream, (x, y, turn) => emoji(g, name, x, y, 50, { turn })),
)

export default {
  'rh_pdsd/rh_pdsd_red.png': inColour('#660000'),
  'rh_pdsd/rh_pdsd_blue.png': inColour('#000066'),
  'rh_pdsd/rh_pdsd_red1.png': inFullColour,
  // The game loads only the JSON file that comes with this picture: it says where the frames lie in the three above.
  'rh_pdsd/rh_pdsd.png': inFullColour,
  'rh_pdsd/rh_pdsd_right.mp3': right(3),
  'rh_pdsd/rh_pdsd_wrong.mp3': wrong(3),
} satisfies Art
