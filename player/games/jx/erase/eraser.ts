import type { Point } from '../../../stage/actor.ts'
import { drawFrame, type Frame, frame } from '../../../stage/frame.ts'
import { brush } from '../../../stage/stills.ts'

/** A figure that strokes of a pen wear away. */
export class Eraser {
  /** The picture for the stage: what is left of the figure. */
  readonly frame: Frame
  private readonly canvas: OffscreenCanvas
  private readonly g: OffscreenCanvasRenderingContext2D
  private readonly figure: Uint8ClampedArray
  private readonly area: number

  constructor(
    picture: Frame,
    private readonly pen: number,
  ) {
    this.canvas = new OffscreenCanvas(picture.width, picture.height)
    this.frame = frame(this.canvas)
    this.g = this.canvas.getContext('2d', { willReadFrequently: true })!
    drawFrame(this.g, picture)
    this.figure = this.pixels()
    this.area = count(this.figure)
    this.g.globalCompositeOperation = 'destination-out'
    this.g.lineWidth = pen
    this.g.lineCap = this.g.lineJoin = 'round'
  }

  private pixels(x = 0, y = 0, width = this.canvas.width, height = this.canvas.height) {
    return this.g.getImageData(x, y, width, height).data
  }

  /** Whether a pen at this point is on the figure, as it was at first, or close to what is left of it. */
  isOn({ x, y }: Point) {
    const { width, height } = this.canvas
    const [column, row] = [Math.round(x), Math.round(y)]
    const isWithin = column >= 0 && column < width && row >= 0 && row < height
    if (isWithin && this.figure[4 * (row * width + column) + 3]) return true
    return count(this.pixels(column - this.pen, row - this.pen, 2 * this.pen, 2 * this.pen)) > 0
  }

  stroke(from: Point, to: Point) {
    const g = brush(this.frame)
    g.beginPath()
    g.moveTo(from.x, from.y)
    // A line without any length wouldn't be drawn at all.
    g.lineTo(to.x + 0.01, to.y)
    g.stroke()
  }

  /** How much hasn't been rubbed out yet, as a share of the figure and of the whole picture. */
  rest() {
    const left = count(this.pixels())
    return { ofFigure: left / this.area, ofPicture: left / (this.canvas.width * this.canvas.height) }
  }
}

/** Strokes and figures have soft edges. Pixels below this opacity are hardly seen, so nobody would rub them out. */
const VISIBLE = 128

const count = (pixels: Uint8ClampedArray) => {
  let seen = 0
  for (let i = 3; i < pixels.length; i += 4) if (pixels[i] >= VISIBLE) seen++
  return seen
}
