/** In design pixels, places from the middle line and the top. */
export const title = [-396, 289] as const
export const scores = { level: [-394, 330], score: [-394, 464] } as const
export const timeBar = { corner: [-97, 52], width: 288, height: 24 } as const

export const slots = { count: 14, first: -415, apart: 64, down: 711, width: 60, height: 56 }
