/** A picture, or a single frame of a sheet. */
export interface Frame {
  image: CanvasImageSource
  /** Where the drawn part lies in the image. */
  x: number
  y: number
  /** The size of the drawn part in the image. */
  cutWidth: number
  cutHeight: number
  /** How many times larger the drawn part is in the frame than in the image. */
  scale: number
  /** The size of the whole frame, including empty margins that the image may leave out. */
  width: number
  height: number
  /** Where the drawn part lies in the whole frame. */
  left: number
  top: number
}

export type Picture = ImageBitmap | OffscreenCanvas | HTMLCanvasElement | HTMLImageElement

export const frame = (image: Picture, x = 0, y = 0, width = image.width, height = image.height, scale = 1): Frame => ({
  image,
  x,
  y,
  cutWidth: width,
  cutHeight: height,
  scale,
  width: width * scale,
  height: height * scale,
  left: 0,
  top: 0,
})

/** Cuts a sheet into frames of this size, row by row: `count` of them, or as many as fit. Sizes may be fractions. */
export function cut(
  image: Picture,
  width: number,
  height: number,
  { count = Number.POSITIVE_INFINITY, scale = 1 } = {},
): Frame[] {
  const columns = Math.floor(image.width / width + 0.01)
  const rows = Math.floor(image.height / height + 0.01)
  const frames = Math.min(count, columns * rows)
  return Array.from({ length: frames }, (_, i) =>
    frame(image, (i % columns) * width, Math.floor(i / columns) * height, width, height, scale),
  )
}

/** The frame as it was before a packer turned it clockwise. */
export const turnedBack = (frame: Frame) =>
  painted(
    frame.height,
    frame.width,
    g => {
      g.translate(0, frame.width)
      g.rotate(-Math.PI / 2)
      drawFrame(g, frame)
    },
    { smooth: true },
  )

/** Canvases that change only through `brush` (stills.ts), or never. Any other may change, so no copy of it is kept. */
export const settled = new WeakSet<object>()

type Paint = (g: OffscreenCanvasRenderingContext2D) => void

/** A picture painted by code. `smooth` blends the pixels of scaled pictures: not for colours that part the eyes. */
export function painted(width: number, height: number, paint: Paint, { smooth = false } = {}): Frame {
  const canvas = new OffscreenCanvas(Math.max(1, Math.round(width)), Math.max(1, Math.round(height)))
  // Keeps the canvas out of the graphics card's memory, which is lost when its driver restarts or the computer sleeps.
  const g = canvas.getContext('2d', { willReadFrequently: true })!
  g.imageSmoothingEnabled = smooth
  paint(g)
  settled.add(canvas)
  return frame(canvas)
}

export function drawFrame(g: CanvasRenderingContext2D | OffscreenCanvasRenderingContext2D, frame: Frame) {
  const { image, x, y, cutWidth, cutHeight, left, top, scale } = frame
  g.drawImage(image, x, y, cutWidth, cutHeight, left, top, cutWidth * scale, cutHeight * scale)
}

let probe: OffscreenCanvasRenderingContext2D | undefined

export function isOpaque(frame: Frame, { x, y }: { x: number; y: number }) {
  probe ??= new OffscreenCanvas(1, 1).getContext('2d', { willReadFrequently: true })!
  probe.clearRect(0, 0, 1, 1)
  probe.save()
  probe.translate(-Math.floor(x), -Math.floor(y))
  drawFrame(probe, frame)
  probe.restore()
  return probe.getImageData(0, 0, 1, 1).data[3] > 127
}

/** A copy in the size in which the picture is shown: it takes less memory, and fine detail is averaged. */
export const resized = (of: Frame, width: number, height: number) =>
  painted(width, height, g => drawSmaller(g, of, width, height), { smooth: true })

/**
 * Draws a frame in this size. Many browsers skip pixels of pictures that they draw at less than half their size, so such
 * pictures are halved first, as often as needed.
 */
export function drawSmaller(g: OffscreenCanvasRenderingContext2D, of: Frame, width: number, height: number) {
  // Slightly below half size hardly any pixel is skipped, and a halving would copy nearly the whole picture.
  const isTiny = Math.min(width / of.width, height / of.height) * of.scale < 0.4
  const from = isTiny ? resized(of, Math.ceil(2 * width) || 1, Math.ceil(2 * height) || 1) : of
  g.save()
  g.scale(width / from.width, height / from.height)
  drawFrame(g, from)
  g.restore()
}
