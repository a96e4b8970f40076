/** Where the score panel and its numbers stand, in design pixels from the middle line and the top. */
export const corner = [200, 123] as const
export const scores = { score: [303, 144], time: [303, 198] } as const
