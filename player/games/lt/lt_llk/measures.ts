/** In design pixels, from the middle of the board's picture across and from the layer's top down. */
export const sizes = {
  picture: 820,
  board: { width: 774, top: 90, bottom: 728 },
  numbers: { y: 37, time: -64, score: 148 },
}
