/** Where the numbers stand, in design pixels from the middle line and the top. */
export const scores = { level: [-446, 733], score: [430, 704] } as const
/** The picture with the numbers' words, in design pixels from the middle line and the top. */
export const words = { corner: [-422, 724], width: 930, height: 42 } as const
export const rings = [
  [-290, 254],
  [322, 434],
] as const
/** An egg is home when it has come this far to the left and this far down. */
export const home = { across: -272, down: 500 } as const
