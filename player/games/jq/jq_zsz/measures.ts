/** The middle of the picture with the numbers' words, in design pixels from the middle line and the top. */
export const title = [-396, 289] as const
/** The middles of the score panel's numbers, in design pixels from the middle line and the top. */
export const scores = { level: [-394, 330], score: [-394, 464] } as const
/** The time bar, in design pixels; its left upper corner is counted from the middle line and the top. */
export const timeBar = { corner: [-97, 52], width: 288, height: 24 } as const

/** The row of slots, in design pixels; the first one's middle is counted from the middle line and the top. */
export const slots = { count: 14, first: -415, apart: 64, down: 711, width: 60, height: 56 }
