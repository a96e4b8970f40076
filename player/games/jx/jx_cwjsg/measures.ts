/**
 * By precision: how far the basket's rim lies below the hedgehog's top and its floor below the rim, as shares of the
 * hedgehog's height, and how wide the opening is, in design pixels.
 */
export const baskets = [
  { rim: 42 / 230, depth: 48 / 230, opening: 96 },
  { rim: 0.2, depth: 38 / 230, opening: 70 },
  { rim: 48 / 230, depth: 34 / 230, opening: 58 },
  { rim: 52 / 230, depth: 26 / 230, opening: 46 },
  { rim: 55 / 230, depth: 28 / 230, opening: 30 },
]
