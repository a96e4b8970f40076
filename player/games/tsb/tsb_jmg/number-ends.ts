/** Where the numbers of the scoreboard end, as shares of its width from the right: rules and drawing both go by it. */
export const numberEnds = { level: 474 / 616, rest: 332 / 616, lives: 182 / 616, score: 36 / 616 }
