import { button } from '../../../art/boards.ts'
import { colours, shade } from '../../../art/colours.ts'
import { image, type Moment, sheet } from '../../../art/drawing.ts'
import { arrow, cross, fill, tick } from '../../../art/shapes.ts'
import { text } from '../../../art/text.ts'

/** A button for yes or no: the first frame shows it released, the second pressed. */
export const answerButton = (answer: 'yes' | 'no') =>
  sheet(292, 85, (g, { frame }: Moment) => {
    const yes = answer === 'yes'
    const colour = yes ? colours.green : colours.pink
    const y = frame ? 44 : 37
    button(g, 2, 2, 288, 80, { colour, pressed: frame === 1 })
    if (yes) tick(g, 96, y, 40, shade(colour, -0.5))
    else cross(g, 96, y, 40, shade(colour, -0.5))
    text(g, yes ? '是' : '否', 176, y, 46)
  })

/** The patient presses it to go on after a wrong answer. */
export const nextButton = image(
  110,
  80,
  g => {
    button(g, 1, 1, 108, 77)
    fill(g, arrow(55, 35, 27, 90), colours.white, { rim: 3 })
  },
  { scale: 2 },
)
