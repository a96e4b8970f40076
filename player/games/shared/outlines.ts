import type { Actor, Point } from '../../stage/actor.ts'
import type { Box } from './contact.ts'

/** A solid shape: polygons, which may have hollows, or points with `flesh` pixels around them. */
export interface Figure {
  parts: Point[][]
  flesh?: number
}

export const disc = (middle: Point, radius: number): Figure => ({ parts: [[middle]], flesh: radius })

export const boxFigure = ({ left, right, top, bottom }: Box): Figure => {
  const corners = [
    { x: left, y: top },
    { x: right, y: top },
    { x: right, y: bottom },
    { x: left, y: bottom },
  ]
  return { parts: [corners] }
}

/**
 * An outline from the game's files, where its picture stands now. `scale` turns its lengths into those of the picture
 * as it's shown.
 */
export function outlineOf(outline: readonly { shape: number[] }[], picture: Actor, scale = 1): Figure {
  const { x, y, width, height, anchorX, anchorY, scaleX, scaleY } = picture
  const turn = (picture.angle * Math.PI) / 180
  const place = (px: number, py: number) => {
    const dx = (px - anchorX * width) * Math.sign(scaleX)
    const dy = (py - anchorY * height) * Math.sign(scaleY)
    return { x: x + dx * Math.cos(turn) - dy * Math.sin(turn), y: y + dx * Math.sin(turn) + dy * Math.cos(turn) }
  }
  const points = (shape: number[]) =>
    Array.from({ length: shape.length / 2 }, (_, i) => place(scale * shape[2 * i], scale * shape[2 * i + 1]))
  return { parts: outline.map(({ shape }) => points(shape)) }
}

/** Whether two figures touch, or have touched while the first one moved by `way` to where it is now. */
export function touch(a: Figure, b: Figure, way: Point = { x: 0, y: 0 }) {
  const flesh = (a.flesh ?? 0) + (b.flesh ?? 0)
  return a.parts.some(one => b.parts.some(other => partsTouch(one, other, way, flesh)))
}

/** The shortest way out of a figure for a disc that reaches into it, but not with its middle. */
export function wayOut(middle: Point, radius: number, { parts, flesh = 0 }: Figure): Point {
  const edges = parts.flatMap(part => part.map((end, k) => nearest(middle, part.at(k - 1)!, end)))
  const from = edges.reduce((a, b) => (apart(middle, b) < apart(middle, a) ? b : a))
  const far = apart(middle, from)
  const share = far ? Math.max(radius + flesh - far, 0) / far : 0
  return { x: share * (middle.x - from.x), y: share * (middle.y - from.y) }
}

/** Parts touch if a corner of one has just run into an edge of the other, if edges cross, or if one lies in another. */
function partsTouch(a: Point[], b: Point[], way: Point, flesh: number) {
  const back = { x: -way.x, y: -way.y }
  if (!near(a, b, way, flesh)) return false
  const meet = (points: Point[], edges: Point[], along: Point) =>
    points.some(point => {
      const from = { x: point.x - along.x, y: point.y - along.y }
      return edges.some((end, k) => distance(from, point, edges.at(k - 1)!, end) <= flesh)
    })
  const cross = () => a.some((end, i) => b.some((other, k) => crosses(a.at(i - 1)!, end, b.at(k - 1)!, other)))
  return meet(a, b, way) || meet(b, a, back) || cross() || lies(a[0], b) || lies(b[0], a)
}

/** Compares only the parts' boxes, which is quicker. */
function near(a: Point[], b: Point[], way: Point, flesh: number) {
  const apart = (axis: 'x' | 'y') => {
    const [own, other] = [a, b].map(points => points.map(point => point[axis]))
    const low = Math.min(...own) - Math.max(way[axis], 0) - flesh
    const high = Math.max(...own) - Math.min(way[axis], 0) + flesh
    return high < Math.min(...other) || low > Math.max(...other)
  }
  return !apart('x') && !apart('y')
}

/** Above 0 where the way from a over b to c turns clockwise on the screen. */
const turn = (a: Point, b: Point, c: Point) => (b.x - a.x) * (c.y - b.y) - (b.y - a.y) * (c.x - b.x)

const crosses = (a: Point, b: Point, c: Point, d: Point) =>
  turn(a, b, c) * turn(a, b, d) < 0 && turn(c, d, a) * turn(c, d, b) < 0

/** The distance between the lines from a to b and from c to d. */
function distance(a: Point, b: Point, c: Point, d: Point) {
  if (crosses(a, b, c, d)) return 0
  return Math.min(toLine(a, c, d), toLine(b, c, d), toLine(c, a, b), toLine(d, a, b))
}

const toLine = (point: Point, from: Point, to: Point) => apart(point, nearest(point, from, to))

const apart = (a: Point, b: Point) => Math.hypot(a.x - b.x, a.y - b.y)

function nearest({ x, y }: Point, from: Point, to: Point): Point {
  const [dx, dy] = [to.x - from.x, to.y - from.y]
  const share = ((x - from.x) * dx + (y - from.y) * dy) / (dx * dx + dy * dy || 1)
  const along = Math.min(Math.max(share, 0), 1)
  return { x: from.x + along * dx, y: from.y + along * dy }
}

/** Whether a point lies in a polygon: then a line from there to the right crosses an odd number of edges. */
const lies = ({ x, y }: Point, polygon: Point[]) =>
  polygon.reduce((inside, b, k) => {
    const a = polygon.at(k - 1)!
    return a.y > y !== b.y > y && x < a.x + ((y - a.y) * (b.x - a.x)) / (b.y - a.y) ? !inside : inside
  }, false)
