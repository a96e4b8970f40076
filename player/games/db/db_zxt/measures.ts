/** Where the scoreboard's numbers end, as shares of its width from the right. */
export const numberEnds = { level: 324.5 / 447, rest: 190.5 / 447, score: 58.5 / 447 }
