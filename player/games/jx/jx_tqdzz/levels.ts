/**
 * By precision: poles in the front row and in the one behind it, the scale of their width, and `room`, the rings that
 * fit on a pole and that there are of each colour. Seen from above: the width of a pole's dot in design pixels, and
 * that of a ring's hole as a share of the ring.
 */
export const levels = [
  { rows: [2], wide: 1, room: 3, colours: 1, seconds: 60, points: 450, dot: 15, hole: 49 / 85 },
  { rows: [3], wide: 1.05, room: 3, colours: 2, seconds: 60, points: 600, dot: 15, hole: 41 / 85 },
  { rows: [4], wide: 1, room: 4, colours: 3, seconds: 120, points: 750, dot: 15, hole: 37 / 85 },
  { rows: [3, 2], wide: 0.85, room: 4, colours: 4, seconds: 120, points: 900, dot: 10, hole: 31 / 85 },
  { rows: [3, 3], wide: 0.85, room: 5, colours: 4, seconds: 180, points: 1800, dot: 10, hole: 25 / 85 },
]
