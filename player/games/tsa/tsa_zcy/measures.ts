/** Design pixels: the side of a picture. */
export const SIZE = 356

/** Where the scoreboard's numbers end, as shares of its width from the right. */
export const numberEnds = { lives: 424 / 540, rest: 297 / 540, time: 168 / 540, score: 43 / 540 }
