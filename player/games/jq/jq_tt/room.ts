/** Neighbours that come before a pixel when a picture is read row by row, and how far away they are. */
const passed = [
  { dx: 1, dy: 0, length: 1 },
  { dx: 0, dy: 1, length: 1 },
  { dx: 1, dy: 1, length: 1.41 },
  { dx: -1, dy: 1, length: 1.41 },
]

/** For each pixel of a picture cut into areas, about how far it is to the next area or to the edge. */
export function roomIn(areas: ArrayLike<number>, side: number) {
  const room = new Float32Array(side * side)
  const pass = (from: number, to: number, step: number) => {
    for (let i = from; i !== to; i += step) {
      const x = i % side
      let far = room[i] || side
      for (const { dx, dy, length } of passed) {
        const at = i - step * (dy * side + dx)
        const isBeside = Math.abs((at % side) - x) <= 1 && at >= 0 && at < side * side
        far = Math.min(far, isBeside && areas[at] === areas[i] ? room[at] + length : 1)
      }
      room[i] = far
    }
  }
  pass(0, side * side, 1)
  pass(side * side - 1, -1, -1)
  return room
}
