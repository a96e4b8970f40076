/** Where the scoreboard's numbers end, as shares of its width from the right. */
export const numberEnds = { level: 480 / 680, time: 2 / 5, score: 64 / 680 }
