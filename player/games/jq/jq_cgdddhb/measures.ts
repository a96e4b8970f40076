/** Where the score panel, its numbers and the time bar stand, in design pixels from the middle line and the top. */
export const corner = [-292, 33] as const
export const scores = { level: [-239, 93], score: [-114, 93] } as const
export const timeBar = { corner: [-20, 52], width: 467, height: 26 } as const
/** The left upper corners of three cars that drive up a ramp. */
export const cars = [
  [-429, 145],
  [-390, 134],
  [-342, 120],
] as const
