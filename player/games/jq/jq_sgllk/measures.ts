/** The picture with the numbers' words, in design pixels; its middle is counted from the middle line and the top. */
export const title = { middle: [408, 240], width: 124, height: 200 } as const
/** The middles of the score panel's numbers, in design pixels from the middle line and the top. */
export const scores = { score: [412, 185], level: [412, 265] } as const
/** The middles of the buttons: `xipai` mixes the fruits, `jiashi` gives more time, `start` pauses and goes on. */
export const buttons = { xipai: [-434, 424], jiashi: [-434, 506], start: [-434, 592] } as const
/** The time bar, in design pixels; its left upper corner is counted from the middle line and the top. */
export const timeBar = { corner: [-218, 688], width: 474, height: 22 } as const
/** The middle of the first cell, and the way from one cell to the next. */
export const grid = { left: -317, top: 100, across: 58, down: 57, columns: 12, rows: 10 } as const
