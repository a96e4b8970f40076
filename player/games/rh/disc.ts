import { painted } from '../../stage/frame.ts'
import { eyeBlue, eyeRed } from '../../stage/glasses.ts'
import type { Picture } from './fusion.ts'

/** Twice the disc's size in design pixels: `sizeOf` halves it. */
const DIAMETER = 248

const disc = (colour: string) =>
  painted(DIAMETER, DIAMETER, g => {
    g.fillStyle = colour
    g.arc(DIAMETER / 2, DIAMETER / 2, DIAMETER / 2, 0, 2 * Math.PI)
    g.fill()
  })

export const paintDisc = (): Picture => [disc(eyeRed), disc(eyeBlue)]
