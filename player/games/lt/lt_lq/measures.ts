/** In design pixels, down from the layer's top and around its middle line. */
export const sizes = { board: { top: 107, side: 590 }, tile: 70, ball: 52, score: 59 }
