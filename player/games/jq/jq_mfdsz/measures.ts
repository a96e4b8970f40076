/** Where the numbers, the signpost and the icons stand, in design pixels from the middle line and the top. */
export const scores = { level: [411, 216], score: [411, 330] } as const
export const board = { middle: [438, 404], width: 148, height: 480 } as const
export const icons = { middle: [472, 268], width: 48, height: 170 } as const
