/** The window behind which the pictures pass, in design pixels from the middle line and the top. */
export const opening = { left: -94, top: 316, width: 190, height: 166 } as const
/** How far down text and buttons are, in design pixels. */
export const text = 550
export const buttons = 620
