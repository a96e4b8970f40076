/** The places of the numbers, in design pixels from the middle line: rules and drawing both go by them. */
export const scores = { score: [-322, 32], level: [-87, 32], time: [118, 32] } as const
