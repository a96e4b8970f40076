/**
 * Where the bubbles hang, in design pixels from the middle line and the top. A bubble that stays in row `tooLow`,
 * counted from 0, or lower loses the round.
 */
export const field = { left: -482, top: 30, width: 715, columns: 17, tooLow: 13 }
/** From where bubbles are shot, in design pixels from the middle line and the top. */
export const muzzle = [-133.5, 707] as const

/** Left upper corner of the picture with the numbers' words, in design pixels from the middle line and the top. */
export const corner = [242, 160] as const
/** Where the numbers stand, in design pixels from the middle line and the top. */
export const scores = { level: [410, 274], score: [410, 340], target: [415, 413] } as const
/** The middle of the time bar, in design pixels from the middle line and the top. */
export const bar = [372, 470] as const
