/** The score panel, in design pixels: its middle, from the middle line and the top, and its size. */
export const panel = { middle: [18, 94], width: 560, height: 46 } as const
/** The middles of the score panel's numbers, in design pixels from the middle line and the top. */
export const scores = { level: [176, 99], score: [338, 99] } as const
/** The grid on which the blocks fall. `across` and `down` lead from one cell to the next. */
export const grid = { left: -447, top: 60, columns: 13, rows: 10, across: 70, down: 67, size: 66 } as const
