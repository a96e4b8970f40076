/** The title, in design pixels from the middle line and the top. */
export const title = { middle: [-46, 106], width: 1100, height: 180 } as const
/** Where the numbers stand, in design pixels from the middle line and the top. */
export const scores = { level: [-80, 162], right: [162, 163], score: [400, 164] } as const
/** The time bar, in design pixels from the middle line and the top. */
export const timeBar = { corner: [-472, 737], width: 928, height: 20 } as const

export const card = { width: 220, height: 170 }
/** The middles of the cards: four in a row. */
export const cardPlace = (i: number) => [-352 + 240 * (i % 4), 293 + 180 * Math.floor(i / 4)] as const
