import { Path2D } from '@napi-rs/canvas'
import { colours, shade } from './colours.ts'
import type { Brush, Point } from './drawing.ts'

const line = (points: Point[]) => {
  const path = new Path2D()
  for (const [x, y] of points) path.lineTo(x, y)
  return path
}

export const polygon = (points: Point[]) => {
  const path = line(points)
  path.closePath()
  return path
}

const around = (x: number, y: number, radius: number, degrees: number): Point => {
  const angle = ((degrees - 90) * Math.PI) / 180
  return [x + radius * Math.cos(angle), y + radius * Math.sin(angle)]
}

export const disc = (x: number, y: number, radius: number) => {
  const path = new Path2D()
  path.arc(x, y, radius, 0, 2 * Math.PI)
  return path
}

export const oval = (x: number, y: number, rx: number, ry: number, turn = 0) => {
  const path = new Path2D()
  path.ellipse(x, y, rx, ry, turn, 0, 2 * Math.PI)
  return path
}

export const box = (x: number, y: number, width: number, height: number, radius = 0) => {
  const path = new Path2D()
  path.roundRect(x, y, width, height, radius)
  return path
}

export const star = (x: number, y: number, radius: number, { points = 5, inner = 0.55, turn = 0 } = {}) =>
  polygon(
    Array.from({ length: points * 2 }, (_, k) =>
      around(x, y, k % 2 ? radius * inner : radius, turn + (k * 180) / points),
    ),
  )

export const heart = (x: number, y: number, radius: number) => {
  const path = new Path2D()
  const at = (dx: number, dy: number) => [x + dx * radius, y + dy * radius] as const
  path.moveTo(...at(0, 0.95))
  path.bezierCurveTo(...at(-0.6, 0.45), ...at(-1.05, 0.1), ...at(-1.05, -0.32))
  path.bezierCurveTo(...at(-1.05, -0.98), ...at(-0.2, -1.05), ...at(0, -0.42))
  path.bezierCurveTo(...at(0.2, -1.05), ...at(1.05, -0.98), ...at(1.05, -0.32))
  path.bezierCurveTo(...at(1.05, 0.1), ...at(0.6, 0.45), ...at(0, 0.95))
  path.closePath()
  return path
}

export const diamond = (x: number, y: number, radius: number) =>
  polygon([
    [x - radius * 0.6, y - radius * 0.7],
    [x + radius * 0.6, y - radius * 0.7],
    [x + radius, y - radius * 0.2],
    [x, y + radius * 0.95],
    [x - radius, y - radius * 0.2],
  ])

export const arrow = (x: number, y: number, radius: number, turn = 0) =>
  polygon(
    [
      [0, 1],
      [75, 0.9],
      [112, 0.39],
      [160, 0.95],
      [200, 0.95],
      [248, 0.39],
      [285, 0.9],
    ].map(([degrees, far]) => around(x, y, radius * far, degrees + turn)),
  )

export interface Finish {
  /** Width of the rim, 0 for none. */
  rim?: number
  rimColour?: string
  /** Without the light from above, for what must be one flat colour. */
  flat?: boolean
}

/** Fills a shape as if light came from above. A `rim` is a line around it, dark unless `rimColour` is given. */
export function fill(g: Brush, shape: Path2D, colour: string, { rim = 0, rimColour, flat = false }: Finish = {}) {
  const [, top, , bottom] = shape.getBounds()
  const light = g.createLinearGradient(0, top, 0, bottom)
  light.addColorStop(0, shade(colour, 0.35))
  light.addColorStop(0.5, colour)
  light.addColorStop(1, shade(colour, -0.18))
  if (rim) {
    g.strokeStyle = rimColour ?? shade(colour, -0.5)
    g.lineWidth = rim * 2
    g.lineJoin = 'round'
    g.stroke(shape)
  }
  g.fillStyle = flat ? colour : light
  g.fill(shape)
}

/** A round glossy ball. */
export function ball(g: Brush, x: number, y: number, radius: number, colour: string) {
  const light = g.createRadialGradient(x - radius * 0.3, y - radius * 0.4, radius * 0.1, x, y, radius)
  light.addColorStop(0, shade(colour, 0.6))
  light.addColorStop(0.45, colour)
  light.addColorStop(1, shade(colour, -0.35))
  g.fillStyle = light
  g.fill(disc(x, y, radius))
  g.fillStyle = 'rgba(255, 255, 255, 0.75)'
  g.beginPath()
  g.ellipse(x - radius * 0.35, y - radius * 0.5, radius * 0.26, radius * 0.15, -0.6, 0, 2 * Math.PI)
  g.fill()
}

/** A flower of round petals. */
export function flower(g: Brush, x: number, y: number, radius: number, colour: string, { petals = 6, turn = 0 } = {}) {
  for (let k = 0; k < petals; k++) {
    const [px, py] = around(x, y, radius * 0.58, turn + (k * 360) / petals)
    fill(g, disc(px, py, radius * 0.4), colour, { rim: radius * 0.05 })
  }
  for (let k = 0; k < petals; k++) {
    const [px, py] = around(x, y, radius * 0.5, turn + (k * 360) / petals)
    fill(g, disc(px, py, radius * 0.36), colour, { flat: true })
  }
  ball(g, x, y, radius * 0.32, colours.yellow)
}

/** A thick tick in a box of twice the radius; `part` draws only its beginning, for an animation. */
export function tick(g: Brush, x: number, y: number, radius: number, colour: string = colours.green, part = 1) {
  strokes(
    g,
    [
      [
        [x - radius * 0.6, y + radius * 0.05],
        [x - radius * 0.15, y + radius * 0.5],
        [x + radius * 0.65, y - radius * 0.45],
      ],
    ],
    radius,
    colour,
    part,
  )
}

export function cross(g: Brush, x: number, y: number, radius: number, colour: string = colours.red, part = 1) {
  const far = radius * 0.5
  strokes(
    g,
    [
      [
        [x - far, y - far],
        [x + far, y + far],
      ],
      [
        [x + far, y - far],
        [x - far, y + far],
      ],
    ],
    radius,
    colour,
    part,
  )
}

function strokes(g: Brush, lines: Point[][], radius: number, colour: string, part: number) {
  g.save()
  g.lineCap = g.lineJoin = 'round'
  for (const [width, stroke] of [
    [0.44, colours.white],
    [0.28, colour],
  ] as const) {
    g.lineWidth = radius * width
    g.strokeStyle = stroke
    for (const [k, points] of lines.entries()) {
      const length = points.slice(1).reduce((sum, [x, y], n) => sum + Math.hypot(x - points[n][0], y - points[n][1]), 0)
      const shown = Math.min(1, Math.max(0, part * lines.length - k)) * length
      if (!shown) continue
      g.setLineDash([shown, length * 2])
      g.stroke(line(points))
    }
  }
  g.restore()
}
