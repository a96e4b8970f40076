/** Left upper corner of the score panel's picture, in design pixels from the middle line and the top. */
export const corner = [-450, 50] as const
/** The middles of the score panel's numbers, in design pixels from the middle line and the top. */
export const scores = { level: [-330, 64], score: [-100, 64], right: [170, 64], wrong: [370, 64] } as const
/** The lower edge of the panel, from behind which the flies come. */
export const top = 94
