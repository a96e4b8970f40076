/** In design pixels from the middle line and the top. */
export const cats = [
  [-142, 255],
  [208, 255],
  [-272, 380],
  [348, 380],
  [-142, 500],
  [208, 500],
] as const
export const banner = [43, 400] as const
export const corner = [-380, 680] as const
export const scores = { level: [-238, 712], time: [16, 712], score: [248, 712] } as const

/** How many frames a cat's jump has. */
export const jump = 10
