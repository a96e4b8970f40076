/** Where the scoreboard's numbers end, as shares of its width from the right. */
export const numberEnds = { level: 454 / 590, lives: 314 / 590, steps: 174 / 590, score: 34 / 590 }

/** Dashes and gaps between lanes are this share of the road's width. */
export const DASH = 1 / 15
