import type { Outlines } from '../player/stage/files.ts'
import { type Data, data, type Image, type Point, type Sheet } from './drawing.ts'
import { paintFrame } from './workshop/paint.ts'

/**
 * The polygons of each shape, by which a game finds out what touches it. Give the points that a picture is painted
 * with, or the picture itself, whose outline then has no hollows. `unit` is the length of a drawing's unit in pixels of
 * the game's picture: 2 for "@2x" files, for example, or the width of a sheet's frame against that of its drawing.
 */
export const outlines = (shapes: Record<string, Point[][] | Image | Sheet>, unit = 1): Data =>
  data(() => {
    const parts = (shape: Point[][] | Image | Sheet) => (Array.isArray(shape) ? shape : [around(shape)])
    const entries = Object.entries(shapes).map(([name, shape]) => [
      name,
      parts(shape).map(part => ({ shape: part.flat().map(length => Math.round(100 * length * unit) / 100) })),
    ])
    return Object.fromEntries(entries) satisfies Outlines
  })

const mostCorners = 16

function around(drawing: Image | Sheet): Point[] {
  const hull = hullOf(edgePoints(paintFrame(drawing, drawing, { frame: 0, frames: 1, lang: 'cn' })))
  while (hull.length > mostCorners) {
    const losses = hull.map((point, k) => Math.abs(turn(hull.at(k - 1)!, point, hull[(k + 1) % hull.length])))
    hull.splice(losses.indexOf(Math.min(...losses)), 1)
  }
  return hull
}

/** Where the solid pixels of each row begin and end, from the top. */
function edgePoints(canvas: ReturnType<typeof paintFrame>) {
  const { width, height } = canvas
  const { data } = canvas.getContext('2d').getImageData(0, 0, width, height)
  const points: Point[] = []
  for (let y = 0; y < height; y++) {
    const solid = (x: number) => data[(y * width + x) * 4 + 3] > 127
    let left = 0
    while (left < width && !solid(left)) left++
    if (left === width) continue
    let right = width - 1
    while (!solid(right)) right--
    points.push([left, y], [right + 1, y])
  }
  return points
}

/** Above 0 where the way from a over b to c turns clockwise on the screen; twice the triangle's area. */
const turn = (a: Point, b: Point, c: Point) => (b[0] - a[0]) * (c[1] - b[1]) - (b[1] - a[1]) * (c[0] - b[0])

/** Clockwise, down the right side and up the left one. */
function hullOf(points: Point[]) {
  const side = (all: Point[]) => {
    const kept: Point[] = []
    for (const point of all) {
      while (kept.length > 1 && turn(kept.at(-2)!, kept.at(-1)!, point) <= 0) kept.pop()
      kept.push(point)
    }
    return kept.slice(0, -1)
  }
  return [...side(points), ...side([...points].reverse())]
}
