/** The middle of the next piece, in design pixels from the middle line and the top. */
export const next = { across: 290, down: 334 }
/** The middles of the panel's two numbers, in design pixels from the top. */
export const rows = { level: 90, score: 180 }
/** Where the numbers end, in design pixels from the middle line: for red/blue glasses, and with a half for each eye. */
export const numberEnd = { glasses: 347, halves: 326 }
