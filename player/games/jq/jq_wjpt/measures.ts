/** Where the numbers stand, in design pixels from the middle line and the top. */
export const scores = { score: [-322, 32], level: [-87, 32], time: [118, 32] } as const
