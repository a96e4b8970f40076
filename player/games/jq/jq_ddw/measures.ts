/** Left upper corner of the score panel's picture, in design pixels from the middle line and the top. */
export const corner = [-392, 74] as const
/** The middles of the score panel's numbers, in design pixels from the middle line and the top. */
export const scores = { level: [-272, 90], score: [-52, 90], time: [148, 90], right: [348, 85] } as const

/** The pictures of the targets, and where each has room for its number, in pixels of the file. */
export const targets = [
  { width: 160, height: 112, number: [80, 34] },
  { width: 112, height: 140, number: [56, 66] },
  { width: 100, height: 150, number: [50, 74] },
  { width: 100, height: 140, number: [50, 70] },
] as const
