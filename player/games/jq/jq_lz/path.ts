import type { Point } from '../../../../art/drawing.ts'
import { winding } from '../../../../art/winding.ts'

/** The path's corners, in design pixels of the 4:3 area. Only its end may lie in `home`, where eggs have arrived. */
const corners = `680,144 955,144 955,58 60,58 60,104 620,104 620,150 312,150 312,196 955,196 955,242 312,242 312,288
  955,288 955,334 60,334 60,380 742,380 742,426 60,426 60,472 742,472 742,512 955,512 955,558 60,558`
  .split(/\s+/)
  .map(corner => corner.split(',').map(Number) as Point)

const BEND = 20
const STEP = 3.5

export const line = winding(corners, BEND)

/** Points on the line through `points`, each `STEP` from the one before. */
function evenly(points: Point[]) {
  const even: Point[] = [points[0]]
  for (const [k, [x1, y1]] of points.slice(1).entries()) {
    const [x0, y0] = points[k]
    const length = Math.hypot(x1 - x0, y1 - y0)
    for (;;) {
      const [x, y] = even.at(-1)!
      const left = Math.hypot(x1 - x, y1 - y)
      if (left < STEP || !length) break
      even.push([x + ((x1 - x) * STEP) / left, y + ((y1 - y) * STEP) / left])
    }
  }
  return even
}

/** Turns a place in the game into the file's coordinates: the reverse of what the game does when it reads the file. */
const inFile = ([x, y]: Point) => {
  const [a, b] = y < 417.1 ? [x, y] : [x / 0.999, y / 0.97]
  return { spriteSourceSize: { x: (a - 102) / 0.704, y: (b - 138) / 0.93 } }
}

export const coords = () => ({ frames: evenly(line).map(inFile) })
