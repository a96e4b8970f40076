/** Left upper corner of the score panel's picture, in design pixels from the middle line and the top. */
export const corner = [-212, 37] as const
/** The middles of the score panel's numbers, in design pixels from the middle line and the top. */
export const scores = { level: [-112, 52], right: [88, 52], wrong: [258, 52], score: [438, 52] } as const
/** The lower left corners of the hats at first, in design pixels from the middle line and the top. */
export const hats = [
  [-62, 350],
  [-352, 680],
  [208, 680],
] as const
/** Size of a hat, in design pixels. */
export const hat = { width: 150, height: 200 } as const
