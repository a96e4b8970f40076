/** Where the numbers of the scoreboard end, in design pixels from the middle: rules and drawing both go by it. */
export const numberEnds = { level: -110, words: 48, score: 207 }
