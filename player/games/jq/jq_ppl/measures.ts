/** In design pixels from the middle line and the top. `tooLow` is the first row in which a bubble loses the round. */
export const field = { left: -482, top: 30, width: 715, columns: 17, tooLow: 13 }
export const muzzle = [-133.5, 707] as const

/** The left upper corner of the numbers' words, in design pixels from the middle line and the top. */
export const corner = [242, 160] as const
/** Where the numbers stand, in design pixels from the middle line and the top. */
export const scores = { level: [410, 274], score: [410, 340], target: [415, 413] } as const
/** The middle of the time bar, in design pixels from the middle line and the top. */
export const bar = [372, 470] as const
