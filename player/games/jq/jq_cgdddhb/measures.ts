/** Left upper corner of the score panel's picture, in design pixels from the middle line and the top. */
export const corner = [-292, 33] as const
/** The middles of the score panel's numbers, in design pixels from the middle line and the top. */
export const scores = { level: [-239, 93], score: [-114, 93] } as const
/** The time bar, in design pixels from the middle line and the top. */
export const timeBar = { corner: [-20, 52], width: 467, height: 26 } as const
/** The left upper corners of three cars that drive up a ramp. */
export const cars = [
  [-429, 145],
  [-390, 134],
  [-342, 120],
] as const
