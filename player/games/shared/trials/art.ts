import { colours } from '../../../../art/colours.ts'
import { type Art, image } from '../../../../art/drawing.ts'
import { emoji } from '../../../../art/figures.ts'
import { box, fill } from '../../../../art/shapes.ts'
import { text } from '../../../../art/text.ts'
import { buttonSheet } from './button-sheet.art.ts'
import { boards, TYPE } from './measures.ts'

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
        // The middle of the digits: they stand on a base line that is a type size below `top`.
        const y = top + 0.64 * TYPE
        fill(g, box(end - 109, y - 21, 119, 42, 21), colours.cream, { flat: true })
        emoji(g, icon, end - 107, y, 44)
      }
    },
    { scale: 2 },
  )

export default {
  'gabor/gabor_grade_bg_cz.png': levelBoard(boards.tall),
  'gabor/gabor_grade_bg_px.png': levelBoard(boards.wide),
  'gabor/gabor_number.png': buttonSheet(130, (g, index) => text(g, String(index + 1), 0, 0, 84)),
} satisfies Art
