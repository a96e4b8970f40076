/** In design pixels, places from the middle line and the top. */
export const title = { middle: [262, 199], width: 300, height: 220 } as const
export const scores = { level: [282, 238], score: [282, 290] } as const
export const timeBar = { corner: [152, 323], width: 246, height: 14 } as const
export const clock = [134, 326] as const
export const dog = { middle: [276, 628], eyes: [276, 544] } as const
/** `left` is the first column's left edge, `bottom` how far the lowest row's upper edge is above the layer's bottom. */
export const wall = { left: -428, bottom: 86, pitch: 51, size: 48, columns: 10, rows: 13 } as const
