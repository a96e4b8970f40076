/** Left upper corner of the score panel's picture, in design pixels from the middle line and the top. */
export const corner = [-285, 664] as const
/** The middles of the score panel's numbers, in design pixels from the middle line and the top. */
export const scores = { level: [-70, 692], score: [132, 692] } as const
/** In design pixels: the room for the grid, which begins in the left upper corner and has as many cells as fit. */
export const field = { left: -440, top: 70, width: 880, height: 570 } as const
