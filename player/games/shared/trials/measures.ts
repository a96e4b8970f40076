/** The boards with level and score, in design pixels: where each number ends, and its top. */
export const boards = {
  tall: { width: 168, height: 134, level: { end: 149, top: 10 }, score: { end: 149, top: 86 } },
  wide: { width: 365, height: 70, level: { end: 145, top: 14 }, score: { end: 343, top: 14 } },
}

/** Size of the numbers, in design pixels. */
export const TYPE = 30
