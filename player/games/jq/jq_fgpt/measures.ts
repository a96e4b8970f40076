/** The middles of the two grids, in design pixels from the middle line and the top. */
export const grids = { model: [-198, 284], answer: [192, 284] } as const
/** Left upper corner of the palette's first colour, and the way from one colour to the next, in design pixels. */
export const palette = { corner: [-240, 616], across: 90 } as const
/** The middles of both buttons, and the size of each, in design pixels. */
export const buttons = { submit: [-78, 510], clear: [86, 510], width: 88, height: 40 } as const
export const timeBar = { corner: [-262, 729], width: 500, height: 8 } as const
export const time = [306, 734] as const
