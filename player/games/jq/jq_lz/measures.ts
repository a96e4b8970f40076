/** Where the numbers stand, and the picture with their words, in design pixels: rules and drawing both go by it. */
export const scores = { level: [-446, 733], score: [430, 704] } as const
export const words = { corner: [-422, 724], width: 930, height: 42 } as const
export const rings = [
  [-290, 254],
  [322, 434],
] as const
/** An egg that has come so far to the left and so far down is home. */
export const home = { across: -272, down: 500 } as const
