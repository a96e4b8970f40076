/** Left upper corner of the score panel's picture, in design pixels from the middle line and the top. */
export const corner = [-212, 37] as const
/** The middles of the score panel's numbers, in design pixels from the middle line and the top. */
export const scores = { level: [-112, 51], rest: [98, 53], right: [258, 53], score: [438, 51] } as const
/** The time bar, in design pixels from the middle line and the top. */
export const bar = { corner: [-224, 14], width: 700, height: 74 } as const

/** The left upper corners of the plates as they leave their launchers, and how large they are then. */
export const launchers = [
  [-462, 410],
  [-452, 500],
  [378, 350],
  [333, 500],
  [-62, 700],
] as const
export const plate = { width: 60, height: 30 }
