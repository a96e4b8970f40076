/**
 * By precision. `rows` counts the poles in the front row, then in the row behind it; `wide` scales their width. A pole
 * has room for `room` rings, and each colour has as many. In the view from above `dot` is a pole's width in design
 * pixels, and `hole` the width of a ring's hole as a share of the ring's.
 */
export const levels = [
  { rows: [2], wide: 1, room: 3, colours: 1, seconds: 60, points: 450, dot: 15, hole: 49 / 85 },
  { rows: [3], wide: 1.05, room: 3, colours: 2, seconds: 60, points: 600, dot: 15, hole: 41 / 85 },
  { rows: [4], wide: 1, room: 4, colours: 3, seconds: 120, points: 750, dot: 15, hole: 37 / 85 },
  { rows: [3, 2], wide: 0.85, room: 4, colours: 4, seconds: 120, points: 900, dot: 10, hole: 31 / 85 },
  { rows: [3, 3], wide: 0.85, room: 5, colours: 4, seconds: 180, points: 1800, dot: 10, hole: 25 / 85 },
]
