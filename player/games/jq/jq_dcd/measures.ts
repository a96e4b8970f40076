/** Left upper corner of the score panel's picture, in design pixels from the middle line and the top. */
export const corner = [97, 66] as const
/** The middles of the score panel's numbers, in design pixels from the middle line and the top. */
export const scores = { level: [207, 87], score: [360, 87] } as const
/** Where the seconds that are left stand, in design pixels from the middle line and the top. */
export const time = [389, 637] as const

/** Each row of eggs stands on a shelf, in the middle between `left` and `right`. */
export const shelves = { left: -440, right: 422, down: [258, 334, 417, 489] }
