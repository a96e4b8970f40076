/** Where the title, the numbers and the time bar stand, in design pixels from the middle line and the top. */
export const title = { middle: [-46, 106], width: 1100, height: 180 } as const
export const scores = { level: [-80, 162], right: [162, 163], score: [400, 164] } as const
export const timeBar = { corner: [-472, 737], width: 928, height: 20 } as const

export const card = { width: 220, height: 170 }
/** The middles of the cards: four in a row. */
export const cardPlace = (i: number) => [-352 + 240 * (i % 4), 293 + 180 * Math.floor(i / 4)] as const
