/** The score panel, in design pixels: its middle, from the middle line and the top, and its size. */
export const panel = { middle: [-24, 716], width: 400, height: 44 } as const
/** The middles of the score panel's numbers, in design pixels from the middle line and the top. */
export const scores = { level: [-46, 720], score: [164, 720] } as const
/** `across` is the middle of the time bar's picture. The bar itself stands at the left edge of this picture. */
export const timeBar = { across: -426, width: 152, height: 752, bar: 24 } as const
