/** By precision: the side of the mark in an empty hole, in design pixels. A peg's middle must be dropped on it. */
export const markers = [20, 18, 16, 14, 12]
