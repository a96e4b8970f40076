/** Left upper corner of the score panel's picture, in design pixels from the middle line and the top. */
export const corner = [-372, 45] as const
/** The middles of the score panel's numbers, in design pixels from the middle line and the top. */
export const scores = { level: [-267, 58], score: [-82, 58], right: [168, 58], wrong: [338, 58] } as const
/** The part of the house front that has the windows, in design pixels from the middle line and the top. */
export const front = { left: -382, top: 106, width: 780, height: 506 } as const
