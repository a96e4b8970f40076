import { button } from '../../../../art/boards.ts'
import { colours } from '../../../../art/colours.ts'
import { type Brush, sheet } from '../../../../art/drawing.ts'

/** A button at rest, under the pointer and pressed. */
const looks = [
  { colour: colours.yellow, pressed: false },
  { colour: colours.lime, pressed: false },
  { colour: colours.yellow, pressed: true },
]

/** Square buttons with three frames each. What is on them is painted about the middle of their face. */
export const buttonSheet = (side: number, paint: (g: Brush, index: number) => void) =>
  sheet(side, side, (g, { frame }) => {
    const look = looks[frame % looks.length]
    const rim = 0.03 * side
    button(g, rim, rim, side - 2 * rim, side - 2 * rim, look)
    g.translate(side / 2, (look.pressed ? 0.53 : 0.445) * side)
    paint(g, Math.floor(frame / looks.length))
  })
