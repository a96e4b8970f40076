/** The score panel, in design pixels: its middle, from the middle line and the top, and its size. */
export const panel = { middle: [-423, 190], width: 118, height: 124 } as const
/** The middles of the score panel's numbers, in design pixels from the middle line and the top. */
export const scores = { level: [-350, 153], score: [-350, 232] } as const
