/** Where the numbers of the scoreboard end, as shares of its width from the right: rules and drawing both go by it. */
export const numberEnds = { level: 295 / 616, rest: 170 / 616, score: 42 / 616 }
