/** The window behind which the pictures pass, in design pixels from the middle line and the top. */
export const opening = { left: -94, top: 316, width: 190, height: 166 } as const
/** The height of the text's middle, in design pixels from the top. */
export const text = 550
/** The height of the buttons' middles, in design pixels from the top. */
export const buttons = 620
