export interface Cuts {
  /** Where the picture is cut from top to bottom. The first and the last place are its left and its right edge. */
  x: readonly number[]
  /** Heights at which the picture is cut into rows. The first and the last one are its upper and its lower edge. */
  y: readonly number[]
  /** How far a piece's knobs reach into its left and upper neighbours; 0 if the neighbour's knob reaches into it. */
  knobs: (row: number, column: number) => { left: number; up: number }
  /** Length of the knobs that point right. */
  right: number
  /** Length of the knobs that point down. */
  down: number
}

export interface Piece {
  row: number
  column: number
  /** The piece's box with its knobs, in the coordinates of `Cuts`. */
  left: number
  top: number
  width: number
  height: number
  /** An SVG path in the coordinates of `Cuts`. */
  outline: string
}

type Point = readonly [x: number, y: number]

/** Bézier points of half a knob, in shares of its reach: along the edge from the knob's middle, and away from it. */
const knob: readonly Point[] = [
  [-0.34, 0],
  [-0.14, 0],
  [-0.12, 0.14],
  [-0.2, 0.3],
  [-0.48, 0.5],
  [-0.42, 1],
  [0, 1],
]

/** An edge and the knob in its middle: on the left as one goes along, on the right if `reach` is below 0, none at 0. */
function edge([x, y]: Point, [toX, toY]: Point, reach: number) {
  const length = Math.hypot(toX - x, toY - y)
  const [along, across] = [(toX - x) / length, (toY - y) / length]
  const size = Math.abs(reach)
  const place = ([forth, out]: Point) => {
    const [u, v] = [length / 2 + forth * size, out * reach]
    return `${(x + along * u + across * v).toFixed(2)} ${(y + across * u - along * v).toFixed(2)}`
  }
  const back = knob.slice(0, -1).map(([forth, out]): Point => [-forth, out])
  const [start, ...curves] = [...knob, ...back.reverse()].map(place)
  return reach ? `L${start}C${curves.join(' ')}L${toX} ${toY}` : `L${toX} ${toY}`
}

/** All pieces, row by row. */
export function cut({ x, y, knobs, right, down }: Cuts): Piece[] {
  const [rows, columns] = [y.length - 1, x.length - 1]
  /** How far a knob sticks out on each side; below 0 a neighbour's knob reaches in. */
  const sides = (row: number, column: number) => {
    const own = knobs(row, column)
    return {
      left: column ? own.left || -right : 0,
      up: row ? own.up || -down : 0,
      right: column < columns - 1 ? -knobs(row, column + 1).left || right : 0,
      down: row < rows - 1 ? -knobs(row + 1, column).up || down : 0,
    }
  }
  return Array.from({ length: rows * columns }, (_, n) => {
    const [row, column] = [Math.floor(n / columns), n % columns]
    const out = sides(row, column)
    const [x1, x2, y1, y2] = [x[column], x[column + 1], y[row], y[row + 1]]
    const [left, top] = [x1 - Math.max(out.left, 0), y1 - Math.max(out.up, 0)]
    const corners: Point[] = [
      [x1, y1],
      [x2, y1],
      [x2, y2],
      [x1, y2],
    ]
    const reaches = [out.up, out.right, out.down, out.left]
    const edges = corners.map((corner, k) => edge(corner, corners[(k + 1) % 4], reaches[k]))
    return {
      row,
      column,
      left,
      top,
      width: x2 + Math.max(out.right, 0) - left,
      height: y2 + Math.max(out.down, 0) - top,
      outline: `M${x1} ${y1}${edges.join('')}Z`,
    }
  })
}
