/** The board with level and score, in design pixels: rules and drawing both go by it. */
export const board = { width: 168, height: 134, type: 30, numbersEnd: 149, level: 10, score: 86 }
