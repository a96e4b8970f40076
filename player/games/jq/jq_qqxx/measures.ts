/** Left upper corner of the picture with the numbers' words, in design pixels from the middle line and the top. */
export const corner = [367, 60] as const
/** Where the numbers stand, in design pixels from the middle line and the top. */
export const scores = { level: [395, 108], score: [395, 185] } as const
/** The board behind the numbers, in design pixels from the middle line and the top. */
export const board = { corner: [323, 40], width: 144, height: 176 } as const
/** Where the number of lives stands on a balloon, in design pixels from the middle of the bear's picture. */
export const lives = { left: 26, up: 60 } as const
export const bear = { width: 108.5, height: 179 } as const
