/** In design pixels from the middle line and the top. `tooLow` is the first row in which a bubble loses the round. */
export const field = { left: -482, top: 30, width: 715, columns: 17, tooLow: 13 }
export const muzzle = [-133.5, 707] as const

/** In design pixels: the left upper corner of the score panel's words, its numbers, and the middle of the time bar. */
export const corner = [242, 160] as const
export const scores = { level: [410, 274], score: [410, 340], target: [415, 413] } as const
export const bar = [372, 470] as const
