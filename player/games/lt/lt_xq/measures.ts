/** Where the numbers of the scoreboard end, as shares of its width from the right: rules and drawing both go by it. */
export const numberEnds = { level: 341 / 483, time: 188 / 483, score: 45 / 483 }
