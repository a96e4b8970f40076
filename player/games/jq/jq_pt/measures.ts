/** Left upper corner of the score panel's picture, in design pixels from the middle line and the top. */
export const corner = [-222, 37] as const
/** The middles of the score panel's numbers, in design pixels from the middle line and the top. */
export const scores = { level: [-117, 52], time: [116, 55], score: [354, 54] } as const

/** Where the small copy of the round's photo stands, in design pixels from the middle line and the top. */
export const model = { x: 240, y: 180, width: 240, height: 180 }
