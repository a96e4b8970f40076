/** Left upper corner of the score panel's picture, in design pixels from the middle line and the top. */
export const corner = [-212, 40] as const
/** The middles of the score panel's numbers, in design pixels from the middle line and the top. */
export const scores = { level: [-112, 54], chances: [88, 54], time: [258, 54], score: [438, 54] } as const
