/** The score panel, in design pixels: its middle, from the middle line and the top, and its size. */
export const panel = { middle: [88, 53], width: 620, height: 44 } as const
/** The middles of the score panel's numbers, in design pixels from the middle line and the top. */
export const scores = { level: [-118, 55], chances: [90, 55], time: [246, 55], score: [434, 55] } as const
