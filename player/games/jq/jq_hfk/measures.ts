/** Where the score panel and its numbers stand, in design pixels from the middle line and the top. */
export const panel = { middle: [-423, 190], width: 118, height: 124 } as const
export const scores = { level: [-350, 153], score: [-350, 232] } as const
