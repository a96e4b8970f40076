/** Where the numbers of the scoreboard end, as shares of its width from the right: rules and drawing both go by it. */
export const numberEnds = { level: 464.5 / 597, lives: 322.5 / 597, rest: 178.5 / 597, score: 33.5 / 597 }
