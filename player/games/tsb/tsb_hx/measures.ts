/** Where the scoreboard's numbers end, as shares of its width from the right. */
export const numberEnds = { level: 295 / 616, rest: 170 / 616, score: 42 / 616 }
