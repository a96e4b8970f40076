/** The score panel, in design pixels: its middle, from the middle line and the top, and its size. */
export const panel = { middle: [-24, 70], width: 780, height: 44 } as const
/** The middles of the score panel's numbers, in design pixels from the middle line and the top. */
export const scores = {
  time: [-288, 73],
  level: [-112, 73],
  right: [58, 73],
  wrong: [222, 73],
  score: [396, 73],
} as const
/** Where the target is announced. */
export const target = [-184, 260] as const
/** The point about which the symbols turn. */
export const hub = [102, 410] as const
