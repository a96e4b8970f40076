/** Left upper corner of the score panel's picture, in design pixels from the middle line and the top. */
export const corner = [-328, 22] as const
/** The middles of the score panel's numbers, in design pixels from the middle line and the top. */
export const scores = { score: [-110, 40], level: [86, 40], time: [278, 40] } as const
