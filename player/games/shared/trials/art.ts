import { button } from '../../../../art/boards.ts'
import { colours } from '../../../../art/colours.ts'
import { type Art, image, sheet } from '../../../../art/drawing.ts'
import { emoji } from '../../../../art/figures.ts'
import { box, fill } from '../../../../art/shapes.ts'
import { text } from '../../../../art/text.ts'
import { boards, TYPE } from './board.ts'

const levelBoard = ({ width, height, level, score }: (typeof boards)[keyof typeof boards]) =>
  image(
    width,
    height,
    g => {
      fill(g, box(3, 3, width - 6, height - 6, 26), colours.purple, { rim: 3, rimColour: colours.white })
      for (const [icon, { end, top }] of [
        ['bar-chart', level],
        ['star', score],
      ] as const) {
        // Figures stand above the base line, which is a type size below the top.
        const y = top + 0.64 * TYPE
        fill(g, box(end - 109, y - 21, 119, 42, 21), colours.cream, { flat: true })
        emoji(g, icon, end - 107, y, 44)
      }
    },
    { scale: 2 },
  )

/** A number at rest, under the pointer and pressed. */
const looks = [
  { colour: colours.yellow, pressed: false },
  { colour: colours.lime, pressed: false },
  { colour: colours.lime, pressed: true },
]

export default {
  'gabor/gabor_grade_bg_cz.png': levelBoard(boards.tall),
  'gabor/gabor_grade_bg_px.png': levelBoard(boards.wide),
  'gabor/gabor_number.png': sheet(130, 130, (g, { frame }) => {
    const look = looks[frame % looks.length]
    button(g, 4, 4, 122, 122, look)
    text(g, String(Math.floor(frame / looks.length) + 1), 65, look.pressed ? 69 : 58, 84)
  }),
} satisfies Art
