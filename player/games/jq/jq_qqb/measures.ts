/** Left upper corner of the score panel's picture, in design pixels from the middle line and the top. */
export const corner = [-212, 40] as const
/** The middles of the score panel's numbers, in design pixels from the middle line and the top. */
export const scores = { level: [-112, 53], time: [128, 54], score: [368, 54] } as const

/** The figure's middle, from the middle line and the top, and the size of its picture: all in design pixels. */
export const figure = { x: -142, y: 440, width: 592, height: 520 }
/** The middle of the figure's small copy, in design pixels from the middle line and the top. */
export const model = { x: 363, y: 220 }
