import type { Colours } from './colours.ts'

export type Context = CanvasRenderingContext2D | OffscreenCanvasRenderingContext2D

/** Draws a figure around the origin, which is the middle of its place. If it drifts, it's moved by (dx, dy). */
export type Picture = (g: Context, dx?: number, dy?: number) => void

export interface Area {
  width: number
  height: number
}

/** A hair's breadth aside, so that no pixel's middle lies on an edge, where chance would decide on its colour. */
const ASIDE = 0.01

/** Tiles with curves are painted this many times as fine as the layer: else their rims would be jagged when turned. */
export const FINE = 3

/** Pixels of a picture: more than any screen needs, and not yet so many that the session hangs. */
const LARGEST = 4096 ** 2

/**
 * A picture of whole pixels, painted once. If `exact` lists colours, each pixel gets the nearest of them or is quite
 * transparent: both eyes would see a mixture of red and blue.
 */
export function bitmap(
  width: number,
  height: number,
  paint: (g: OffscreenCanvasRenderingContext2D) => void,
  exact?: Colours,
  detail = 1,
) {
  if (width * height * detail ** 2 > LARGEST) throw new RangeError('a size is far too large')
  const canvas = new OffscreenCanvas(Math.round(width * detail) || 1, Math.round(height * detail) || 1)
  // Kept where the processor paints: on the graphics card it takes longer to make a canvas than to paint it, and what
  // is there is lost when the card starts anew.
  const g = canvas.getContext('2d', { willReadFrequently: true })!
  g.imageSmoothingEnabled = false
  g.scale(canvas.width / width, canvas.height / height)
  paint(g)
  if (exact) sharpen(g, exact)
  return canvas
}

export const bitmapOf = (image: ImageData) => bitmap(image.width, image.height, g => g.putImageData(image, 0, 0))

export function fill(g: Context, colour: string, ...boxes: [x: number, y: number, width: number, height: number][]) {
  g.fillStyle = colour
  for (const box of boxes) g.fillRect(...box)
}

/** A tile in which two cells alternate like the fields of a chequerboard. */
export function checkered(one: OffscreenCanvas, other: OffscreenCanvas) {
  const { width, height } = one
  return bitmap(2 * width, 2 * height, g => {
    g.drawImage(one, 0, 0)
    g.drawImage(other, width, 0)
    g.drawImage(other, 0, height)
    g.drawImage(one, width, height)
  })
}

/** The tile repeated in all directions from (x, y), counted from the middle. `area` cuts out a box beginning there. */
export function tiled(tile: OffscreenCanvas, x: number, y: number, area?: Area, detail = 1): Picture {
  const [width, height] = [tile.width / detail, tile.height / detail]
  let pattern: CanvasPattern | undefined
  return (g, dx = 0, dy = 0) => {
    pattern ??= g.createPattern(tile, 'repeat')!
    g.save()
    if (area) {
      g.beginPath()
      g.rect(x, y, area.width, area.height)
      g.clip()
    }
    g.translate(((x + dx) % width) + ASIDE, ((y + dy) % height) + ASIDE)
    g.scale(1 / detail, 1 / detail)
    // Fills just the canvas: WebKit breaks up patterns in turned rectangles that reach far beyond it.
    pattern.setTransform(g.getTransform())
    g.resetTransform()
    g.fillStyle = pattern
    g.fillRect(0, 0, g.canvas.width, g.canvas.height)
    g.restore()
  }
}

/** The image, its top left corner at (x, y) from the middle. When it turns, its rim stays as sharp as its inside. */
export function placed(image: OffscreenCanvas, x = -image.width / 2, y = -image.height / 2): Picture {
  let pattern: CanvasPattern | undefined
  return g => {
    pattern ??= g.createPattern(image, 'no-repeat')!
    g.save()
    g.translate(x + ASIDE, y + ASIDE)
    g.fillStyle = pattern
    // The rectangle's own rim would be blended, so it lies a little outside the image.
    g.fillRect(-8, -8, image.width + 16, image.height + 16)
    g.restore()
  }
}

/** A single picture of what `paint` draws around the middle: its parts stay together however it's turned. */
export function composed(width: number, height: number, paint: (g: Context) => void): Picture {
  const image = bitmap(width, height, g => {
    g.translate(width / 2, height / 2)
    paint(g)
  })
  return placed(image)
}

/** Pictures that lie on each other, the last on top. */
export const stacked =
  (...pictures: Picture[]): Picture =>
  g => {
    for (const picture of pictures) picture(g)
  }

/** Calls `paint` four times, each time a quarter turn further anticlockwise. */
export function quarters(g: Context, paint: () => void) {
  for (let k = 0; k < 4; k++) {
    paint()
    g.transform(0, -1, 1, 0, 0, 0)
  }
}

export function disc(g: Context, colour: string, x: number, y: number, radius: number) {
  g.fillStyle = colour
  g.beginPath()
  g.arc(x, y, radius, 0, 2 * Math.PI)
  g.fill()
}

export const radians = (degrees: number) => (degrees * Math.PI) / 180

/** A colour "#rrggbb" as 0xrrggbb. */
export const rgb = (colour: string) => Number.parseInt(colour.slice(1), 16)

/** A colour "#rrggbb" as the little-endian number that an image holds: alpha, blue, green, red. */
export function pixel(colour: string) {
  const packed = rgb(colour)
  return ((255 << 24) | ((packed & 255) << 16) | (packed & 0xff00) | (packed >> 16)) >>> 0
}

function sharpen(g: OffscreenCanvasRenderingContext2D, exact: Colours) {
  const image = g.getImageData(0, 0, g.canvas.width, g.canvas.height)
  const pixels = new Uint32Array(image.data.buffer)
  const palette = exact.map(pixel)
  // Most pixels are like the last one, whose nearest colour is known.
  for (let i = 0, last = 0, sharp = 0; i < pixels.length; i++) {
    if (pixels[i] !== last) {
      last = pixels[i]
      sharp = nearest(last, palette)
    }
    pixels[i] = sharp
  }
  g.putImageData(image, 0, 0)
}

function nearest(blended: number, palette: number[]) {
  if (blended >>> 24 < 128) return 0
  const apart = (colour: number, shift: number) => ((colour >>> shift) & 255) - ((blended >>> shift) & 255)
  const distance = (colour: number) => apart(colour, 0) ** 2 + apart(colour, 8) ** 2 + apart(colour, 16) ** 2
  return palette.reduce((best, next) => (distance(next) < distance(best) ? next : best))
}
