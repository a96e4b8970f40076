/** Where the score panel stands and its numbers, in design pixels: rules and drawing both go by it. */
export const panel = { middle: [-423, 190], width: 118, height: 124 } as const
export const scores = { level: [-350, 153], score: [-350, 232] } as const
