/** Where the numbers of a scoreboard end, as shares of its width from the right. */
export const restThenLives = { level: 474 / 616, rest: 332 / 616, lives: 182 / 616, score: 36 / 616 }
export const livesThenRest = { level: 464.5 / 597, lives: 322.5 / 597, rest: 178.5 / 597, score: 33.5 / 597 }
