/** Left upper corner of the score panel's picture, in design pixels from the middle line and the top. */
export const corner = [202, 35] as const
/** The middles of the score panel's numbers, in design pixels from the middle line and the top. */
export const scores = { level: [225, 80], score: [321, 80], target: [420, 80] } as const
/** The button, and the middle of the number of `shots` that is written on it, in design pixels. */
export const button = { middle: [3, 680], width: 220, height: 130, shots: [48, 660] } as const
