/** In design pixels: across from the layer's middle line, down from its top. */
export const field = { left: -482, top: 30, width: 715, columns: 17, tooLow: 13 }
export const muzzle = [-133.5, 707] as const

/** The words of the score panel, its numbers, and the middle of the time bar. */
export const corner = [242, 160] as const
export const scores = { level: [410, 274], score: [410, 340], target: [415, 413] } as const
export const bar = [372, 470] as const
