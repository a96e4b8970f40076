/** Left upper corner of the score panel's picture, in design pixels from the middle line and the top. */
export const corner = [200, 123] as const
/** The middles of the score panel's numbers, in design pixels from the middle line and the top. */
export const scores = { score: [303, 144], time: [303, 198] } as const
