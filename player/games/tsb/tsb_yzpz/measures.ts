/** Where the scoreboard's numbers end, in design pixels from the middle line. */
export const numberEnds = { level: -110, words: 48, score: 207 }
