/** Where the scoreboard's numbers end, as shares of its width from the right. */
export const numberEnds = { level: 454 / 590, lives: 314 / 590, steps: 174 / 590, score: 34 / 590 }

/** Length of the dashes between lanes, and of the gaps between dashes, as a share of the scene's width. */
export const DASH = 1 / 15
