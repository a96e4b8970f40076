import type { Point } from '../../../stage/actor.ts'

interface Figure {
  /** Where the figure's middle lies in the field, in design pixels. */
  middle: Point
  /** Corners of the innermost line, in units of `APART`: its sides are 1 from the middle. Without them it's round. */
  corners?: readonly (readonly [x: number, y: number])[]
  /** The angle, in degrees, of a patch `x` right of the middle and `y` below it. At 0 its stripes are upright. */
  turn(x: number, y: number): number
}

const { sqrt, abs, atan2, PI } = Math
const around = (x: number, y: number) => (atan2(y, x) * 180) / PI

/** In the order of their buttons: triangles, diamonds, squares, circles, rays, a whirl. */
export const figures: Figure[] = [
  {
    middle: { x: 328, y: 366 },
    corners: [
      [0, -2],
      [sqrt(3), 1],
      [-sqrt(3), 1],
    ],
    turn: (x, y) => (y > abs(x) / sqrt(3) ? 90 : x < 0 ? 30 : -30),
  },
  {
    middle: { x: 334, y: 361 },
    corners: [
      [0, -2 / sqrt(3)],
      [2, 0],
      [0, 2 / sqrt(3)],
      [-2, 0],
    ],
    turn: (x, y) => (y === 0 ? 0 : x === 0 ? 90 : x * y > 0 ? 60 : -60),
  },
  {
    middle: { x: 307, y: 360 },
    corners: [
      [-1, -1],
      [1, -1],
      [1, 1],
      [-1, 1],
    ],
    turn: (x, y) => (abs(y) > abs(x) ? 90 : 0),
  },
  { middle: { x: 330, y: 365 }, turn: around },
  { middle: { x: 335, y: 375 }, turn: (x, y) => around(x, y) + 90 },
  { middle: { x: 335, y: 350 }, turn: (x, y) => around(x, y) + 42 },
]

/** From line to line, and from patch to patch along a line, in design pixels. */
const APART = 50
/** Lines around the middle: enough to reach all four sides of the field. */
const LINES = 9

/** Where the patches of a figure lie from its middle: line by line, also beyond the field. */
export function placesOf({ corners }: Figure): Point[] {
  const places = [{ x: 0, y: 0 }]
  for (let far = 1; far <= LINES; far++) places.push(...(corners ? polygon(corners, far) : circle(far)))
  return places.map(({ x, y }) => ({ x: APART * x, y: APART * y }))
}

function circle(radius: number) {
  const count = Math.round(2 * PI * radius)
  return Array.from({ length: count }, (_, k) => {
    const angle = (2 * PI * k) / count
    return { x: radius * Math.cos(angle), y: radius * Math.sin(angle) }
  })
}

const polygon = (corners: NonNullable<Figure['corners']>, far: number) =>
  corners.flatMap(([x, y], k) => {
    const [nextX, nextY] = corners[(k + 1) % corners.length]
    const count = Math.round(far * Math.hypot(nextX - x, nextY - y))
    return Array.from({ length: count }, (_, i) => ({
      x: far * (x + ((nextX - x) * i) / count),
      y: far * (y + ((nextY - y) * i) / count),
    }))
  })
