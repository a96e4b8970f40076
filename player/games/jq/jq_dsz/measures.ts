/** Where the score panel and its numbers stand, in design pixels from the middle line and the top. */
export const corner = [-328, 22] as const
export const scores = { score: [-110, 40], level: [86, 40], time: [278, 40] } as const
