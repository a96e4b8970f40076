/** The ground of each lane, in sixths of the screen's height from the top. */
export const lanes = {
  pattern: [1.8, 2.9, 4, 5.2],
  glasses: [1.45, 2.3, 3.15, 4, 4.75],
  halves: [1.6, 2.45, 3.3, 4.15, 4.8],
}

/** Where the panel's numbers end, as shares of its width from the right. */
export const numberEnds = { level: 453 / 589, lives: 312 / 589, rest: 171 / 589, score: 31 / 589 }
