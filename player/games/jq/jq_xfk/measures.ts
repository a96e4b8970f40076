/** The picture with the numbers' words, in design pixels; its middle is counted from the middle line and the top. */
export const title = { middle: [262, 199], width: 300, height: 220 } as const
/** The middles of the score panel's numbers, in design pixels from the middle line and the top. */
export const scores = { level: [282, 238], score: [282, 290] } as const
/** The time bar, in design pixels; its left upper corner is counted from the middle line and the top. */
export const timeBar = { corner: [152, 323], width: 246, height: 14 } as const
/** The middle of the clock beside the time bar, in design pixels from the middle line and the top. */
export const clock = [134, 326] as const
/** The middles of the dog and of its eyes, in design pixels from the middle line and the top. */
export const dog = { middle: [276, 628], eyes: [276, 544] } as const
/** `left` is the first column's left edge, `bottom` how far the lowest row's upper edge is above the layer's bottom. */
export const wall = { left: -428, bottom: 86, pitch: 51, size: 48, columns: 10, rows: 13 } as const
