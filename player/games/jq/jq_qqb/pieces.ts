type Point = [x: number, y: number]

/** Side of the square piece, in design pixels. All pieces are measured by it. */
const UNIT = 81.4
const ROOT = Math.SQRT2

interface Piece {
  /** The corners, as multiples of `UNIT`. */
  corners: Point[]
  /** The point that lies at the piece's place, and about which it turns, as a share of its box. */
  pivot: Point
  /** Where the pivot lies at first, in design pixels from the left upper corner of the layer's 4:3 part. */
  start: Point
  /** Degrees by which the piece is turned when a round begins. */
  angle?: number
}

const table: Piece[] = [
  {
    corners: [
      [0, 0],
      [1, 0],
      [1, 1],
      [0, 1],
    ],
    pivot: [0.2, 0.2],
    start: [760, 655],
  },
  {
    corners: [
      [0, 0],
      [ROOT, 0],
      [0, ROOT],
    ],
    pivot: [0.1, 0.1],
    start: [760, 450],
  },
  {
    corners: [
      [1, 0],
      [2, 0],
      [1, 1],
      [0, 1],
    ],
    pivot: [0.15, 0.9],
    start: [770, 420],
  },
  {
    corners: [
      [0, 0],
      [1, 1],
      [1, 3],
      [0, 2],
    ],
    pivot: [0.88, 0.9],
    start: [985, 535],
  },
  {
    corners: [
      [0, 0],
      [2, 0],
      [2, 2],
      [0, 2],
    ],
    pivot: [0.1, 0.1],
    start: [850, 575],
  },
  {
    corners: [
      [0, 0],
      [2, 0],
      [2, 2],
    ],
    pivot: [0.9, 0.1],
    start: [870, 465],
    angle: -45,
  },
  {
    corners: [
      [0, 0],
      [1, 0],
      [0, 1],
    ],
    pivot: [0.15, 0.15],
    start: [760, 573],
  },
]

export const pieces = table.map(({ corners, angle = 0, ...piece }) => ({
  ...piece,
  angle,
  corners: corners.map(([x, y]): Point => [x * UNIT, y * UNIT]),
  width: UNIT * Math.max(...corners.map(([x]) => x)),
  height: UNIT * Math.max(...corners.map(([, y]) => y)),
}))

/** Degrees by which a piece turns when its button is pressed. */
export const TURN = -45
