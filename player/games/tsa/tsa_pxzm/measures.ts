/** Where the scoreboard's numbers end, as shares of its width from the right. */
export const numberEnds = { level: 267 / 336, lives: 187 / 336, score: 107 / 336, time: 28 / 336 }
