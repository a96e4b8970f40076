/** Where the scoreboard's numbers end, as shares of its width from the right. */
export const numberEnds = { level: 341 / 483, time: 188 / 483, score: 45 / 483 }
