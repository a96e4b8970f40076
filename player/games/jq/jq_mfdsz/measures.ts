/** The middles of the numbers on the signpost, in design pixels from the middle line and the top. */
export const scores = { level: [411, 216], score: [411, 330] } as const
/** The signpost's picture, in design pixels from the middle line and the top. */
export const board = { middle: [438, 404], width: 148, height: 480 } as const
/** The picture of the icons beside the numbers, in design pixels from the middle line and the top. */
export const icons = { middle: [472, 268], width: 48, height: 170 } as const
