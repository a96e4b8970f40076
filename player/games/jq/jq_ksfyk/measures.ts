/** Where the score panel, its numbers and the button stand, in design pixels from the middle line and the top. */
export const corner = [202, 35] as const
export const scores = { level: [225, 80], score: [321, 80], target: [420, 80] } as const
export const button = { middle: [3, 680], width: 220, height: 130, shots: [48, 660] } as const
