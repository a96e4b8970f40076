/** By precision: diameter of the marker in each hole, in design pixels. A peg must be dropped with its middle on it. */
export const markers = [20, 18, 16, 14, 12]
