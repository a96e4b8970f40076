/** Left upper corner of the score panel's picture, in design pixels from the middle line and the top. */
export const corner = [-212, 37] as const
/** The middles of the score panel's numbers, in design pixels from the middle line and the top. */
export const scores = { level: [-112, 51], rest: [98, 53], right: [258, 53], score: [438, 51] } as const
/** The board behind the scores, in design pixels from the middle line and the top. */
export const bar = { corner: [-224, 14], width: 700, height: 74 } as const

/** Left upper corners of plates that leave their launchers, in design pixels from the middle line and the top. */
export const launchers = [
  [-462, 410],
  [-452, 500],
  [378, 350],
  [333, 500],
  [-62, 700],
] as const
/** The size of a plate that leaves its launcher, in design pixels. */
export const plate = { width: 60, height: 30 }
