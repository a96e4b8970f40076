/** Where the score panel and its numbers stand, in design pixels from the middle line and the top. */
export const panel = { middle: [88, 53], width: 620, height: 44 } as const
export const scores = { level: [-118, 55], chances: [90, 55], time: [246, 55], score: [434, 55] } as const
