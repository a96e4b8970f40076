/** Where the score panel stands and its numbers, in design pixels: rules and drawing both go by it. */
export const corner = [200, 123] as const
export const scores = { score: [303, 144], time: [303, 198] } as const
