/** How far a movement has come at `frame`, 0 to 1, if it lasts from frame `from` to frame `to`. */
export const progress = (frame: number, from: number, to: number) =>
  Math.min(1, Math.max(0, (frame - from) / (to - from)))

/** Goes a little too far, then settles: for things that pop up. */
export const settle = (t: number) => t * (4.7 - t * (6.4 - 2.7 * t))

/** Fast at first, then slower: for things that are thrown. */
export const slowDown = (t: number) => 1 - (1 - t) ** 3

/** There and back, 0 to 1 to 0, for what repeats. */
export const swing = (t: number) => (1 - Math.cos(2 * Math.PI * t)) / 2
