import { eyeBlue, eyeRed } from '../../../art/colours.ts'
import { sheet } from '../../../art/drawing.ts'
import { figures, stamp } from '../../../art/stamps.ts'

/** The figures, each in red and then in blue. */
export const figuresForEachEye = sheet(300, 300, (g, { frame }) =>
  stamp(g, frame % 2 ? eyeBlue : eyeRed, figures[frame >> 1], 150, 150, 300),
)
