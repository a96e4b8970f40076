/** The window behind which the pictures pass, in design pixels: rules and drawing both go by it. */
export const opening = { left: -94, top: 316, width: 190, height: 166 } as const
/** The line of text, and the buttons. */
export const text = 550
export const buttons = 620
