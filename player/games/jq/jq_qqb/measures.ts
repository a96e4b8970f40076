/** Where the score panel and its numbers stand, in design pixels from the middle line and the top. */
export const corner = [-212, 40] as const
export const scores = { level: [-112, 53], time: [128, 54], score: [368, 54] } as const

/** In design pixels: the middle of the figure and the size of its picture, then the middle of its small copy. */
export const figure = { x: -142, y: 440, width: 592, height: 520 }
export const model = { x: 363, y: 220 }
