/** The score panel, in design pixels: its middle, from the middle line and the top, and its size. */
export const panel = { middle: [-90, 60], width: 620, height: 40 } as const
/** The middles of the score panel's numbers, in design pixels from the middle line and the top. */
export const scores = { level: [-210, 63], time: [22, 62], score: [258, 62] } as const
/** In design pixels: from the middle line to a side wall, and from the layer's edges to the upper and lower wall. */
export const field = { aside: 427, top: 100, bottom: 66 } as const
/** The obstacles: how large they are, and where they wait. */
export const fans = [
  { size: [100, 100], at: [-327, 160] },
  { size: [150, 60], at: [263, 160] },
  { size: [60, 150], at: [-202, 580] },
  { size: [130, 80], at: [298, 600] },
] as const
export const PLAYER = 52
