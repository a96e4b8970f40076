import { bothHalves } from '../framework/motion.ts'
import type { Context } from '../framework/paint.ts'

/** One of several shapes around the same middle, each lying on those before it. */
export interface Shape {
  /** From the middle to the rim, or to the points of a star. */
  radius: number
  /** A pixel for each part of the field; 0 lets what lies beneath show. */
  colours: ArrayLike<number>
}

/** For each pixel of a square: the radius of the shape whose rim runs there, and the part of the shape that it's in. */
interface Field {
  size: number
  reach: Uint16Array
  part: Uint16Array
  parts: number
}

type AtPoint = (x: number, y: number) => number

/** Steps into which a pixel's width is divided. */
const FINE = 8

export function field(size: number, reach: AtPoint, parts = 1, part: AtPoint = () => 0): Field {
  const made = { size, reach: new Uint16Array(size * size), part: new Uint16Array(size * size), parts }
  for (let row = 0, i = 0; row < size; row++) {
    const y = row + 0.5 - size / 2
    for (let column = 0; column < size; column++, i++) {
      const x = column + 0.5 - size / 2
      made.reach[i] = FINE * reach(x, y)
      made.part[i] = part(x, y)
    }
  }
  return made
}

export const circles: AtPoint = (x, y) => Math.sqrt(x * x + y * y)

/** Paints shapes pixel by pixel, so that no colours blend at a rim: always on the same canvas, and fast enough for each frame. */
export function nest({ size, reach, part, parts }: Field) {
  const canvas = new OffscreenCanvas(size, size)
  const g = canvas.getContext('2d', { willReadFrequently: true })!
  const image = new ImageData(size, size)
  const pixels = new Uint32Array(image.data.buffer)
  const rows = new Uint32Array(2 ** 16)

  return (shapes: Shape[]) => {
    const shown = shapes.filter(({ radius }) => radius > 0)
    const colours = new Uint32Array((shown.length + 1) * parts)
    rows.fill(0)
    for (const [k, shape] of shown.entries()) {
      const row = (k + 1) * parts
      for (let at = 0; at < parts; at++) colours[row + at] = shape.colours[at] || colours[row - parts + at]
      rows.fill(row, 0, Math.round(FINE * shape.radius))
    }
    for (let i = 0; i < pixels.length; i++) pixels[i] = colours[rows[reach[i]] + part[i]]
    g.putImageData(image, 0, 0)
    return canvas
  }
}

/** Draws shapes that change with each frame. */
export function moving(field: Field) {
  // A canvas that is painted twice in a frame would make it wait: each half has its own.
  const main = nest(field)
  const other = bothHalves() ? nest(field) : main
  return (g: Context, twin: boolean, shapes: Shape[]) => {
    const paint = twin ? other : main
    g.drawImage(paint(shapes), -field.size / 2, -field.size / 2)
  }
}

/** A colour "#rrggbb" as the number that an image holds. */
export function pixel(colour: string) {
  const [red, green, blue] = [1, 3, 5].map(at => Number.parseInt(colour.slice(at, at + 2), 16))
  return ((255 << 24) | (blue << 16) | (green << 8) | red) >>> 0
}
