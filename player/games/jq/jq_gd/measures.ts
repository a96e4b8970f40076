/** Where the score panel stands and its numbers, in design pixels: rules and drawing both go by it. */
export const panel = { middle: [88, 53], width: 620, height: 44 } as const
export const scores = { level: [-118, 55], chances: [90, 55], time: [246, 55], score: [434, 55] } as const
