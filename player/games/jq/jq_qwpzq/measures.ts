/** Where the numbers stand, in design pixels from the middle line and the top. */
export const scores = { level: [-105, 732], score: [105, 732] } as const
/** The middle of the picture with the numbers' words, in design pixels from the middle line and the top. */
export const words = [0, 729] as const

/** Where the outer edges of the walls lie, in design pixels from the top. */
export const table = { top: 25, bottom: 711 }
