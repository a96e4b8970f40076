/** Where the scoreboard's numbers end, as shares of its width from the right: rules and drawing both go by it. */
export const numberEnds = { level: 324.5 / 447, rest: 190.5 / 447, score: 58.5 / 447 }
