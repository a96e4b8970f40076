import { bitmapOf, type Context, placed } from '../framework/paint.ts'

/** One of several shapes around the same middle, each lying on those before it. */
export interface Shape {
  /** From the middle to the rim, or to the points of a star. */
  radius: number
  /** The colour of each part of the field, as a pixel; 0 lets the shape beneath show. */
  colours: ArrayLike<number>
}

/** For each pixel of a disc: the radius of the shape whose rim runs there, and the part of the shape that it's in. */
interface Field {
  size: number
  reach: Uint16Array
  part: Uint16Array
  parts: number
  image: ImageData
}

type AtPoint = (x: number, y: number) => number

/** Radii are kept in eighths of a pixel. */
const FINE = 8
/** A pixel's `reach` if no shape may ever cover it. */
const OUTSIDE = 2 ** 16 - 1

export const circles: AtPoint = (x, y) => Math.sqrt(x * x + y * y)

export function field(size: number, reach: AtPoint, parts = 1, part: AtPoint = () => 0): Field {
  const image = new ImageData(size, size)
  const made = { size, reach: new Uint16Array(size * size), part: new Uint16Array(size * size), parts, image }
  for (let row = 0, i = 0; row < size; row++) {
    const y = row + 0.5 - size / 2
    for (let column = 0; column < size; column++, i++) {
      const x = column + 0.5 - size / 2
      made.reach[i] = circles(x, y) < size / 2 ? FINE * reach(x, y) : OUTSIDE
      made.part[i] = part(x, y)
    }
  }
  return made
}

/** Paints pixel by pixel: no colours blend at a rim, and it's fast enough for each frame. Calls share one image. */
function paint({ image, reach, part, parts }: Field, shapes: Shape[]) {
  const shown = shapes.filter(({ radius }) => radius > 0)
  const colours = new Uint32Array((shown.length + 1) * parts)
  const rows = new Uint32Array(2 ** 16)
  for (const [k, shape] of shown.entries()) {
    const row = (k + 1) * parts
    for (let at = 0; at < parts; at++) colours[row + at] = shape.colours[at] || colours[row - parts + at]
    rows.fill(row, 0, Math.min(Math.round(FINE * shape.radius), OUTSIDE))
  }
  const pixels = new Uint32Array(image.data.buffer)
  for (let i = 0; i < pixels.length; i++) pixels[i] = colours[rows[reach[i]] + part[i]]
  return image
}

/** Shapes that stay as they are. */
export const still = (field: Field, shapes: Shape[]) => placed(bitmapOf(paint(field, shapes)))

/** Draws shapes that change with each frame. */
export function moving(field: Field) {
  // It's slow to change a canvas twice in a frame, so each eye's half has its own.
  const canvases = [false, true].map(() => new OffscreenCanvas(field.size, field.size))
  const [main, other] = canvases.map(canvas => canvas.getContext('2d', { willReadFrequently: true })!)
  return (g: Context, twin: boolean, shapes: Shape[]) => {
    const half = twin ? other : main
    half.putImageData(paint(field, shapes), 0, 0)
    g.drawImage(half.canvas, -field.size / 2, -field.size / 2)
  }
}
