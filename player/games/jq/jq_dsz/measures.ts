/** Where the score panel stands and its numbers, in design pixels: rules and drawing both go by it. */
export const corner = [-328, 22] as const
export const scores = { score: [-110, 40], level: [86, 40], time: [278, 40] } as const
