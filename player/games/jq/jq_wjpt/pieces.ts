import { cut } from '../jigsaw.ts'

/** Where the picture lies, in design pixels from the left upper corner of the layer's 4:3 part. */
export const picture = { x: 15, y: 65, width: 738.6, height: 695 }

/** How far a knob reaches into the piece to the left, by the number of the knob's piece, from 1. */
const left: Record<number, number> = { 3: 28, 4: 28, 6: 22.5, 11: 23, 12: 25.5, 16: 27 }
/** How far a knob reaches into the piece above, by the number of the knob's piece, from 1. */
const up: Record<number, number> = { 5: 28, 8: 27, 16: 22 }

export const pieces = cut({
  x: [picture.x, 203, 384, 563, picture.x + picture.width],
  y: [picture.y, 232, 410, 582, picture.y + picture.height],
  knobs: (row, column) => {
    const number = 4 * row + column + 1
    return { left: left[number] ?? 0, up: up[number] ?? 0 }
  },
  right: 25,
  down: 25,
})
