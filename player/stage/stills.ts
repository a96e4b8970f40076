import { drawFrame, type Frame, settled } from './frame.ts'

type Context = CanvasRenderingContext2D | OffscreenCanvasRenderingContext2D

/** Milliseconds after which a picture in the same place and size counts as standing still. */
const STILL = 250

/** In pixels of the canvas. Smaller pictures are drawn as quickly as copied. */
const LARGE = 1000

/** Making the canvas for a copy takes as long as copying this many pixels. */
const CANVAS = 100_000

interface Still {
  frame: Frame
  /** The canvas's transform, as in a DOMMatrix: `a` and `d` scale, `e` and `f` shift. */
  a: number
  d: number
  e: number
  f: number
  since: number
  isSeen: boolean
  /** The scaled picture, as far as the canvas shows it, and its place there. */
  copy?: { image: ImageBitmap; left: number; top: number }
}

/** Large pictures of the layer's last drawing, and of the present one so far, to find out which stand still. */
let stills: Still[] = []

/** What this drawing's copies have cost so far, in pixels. Too much at once would make a slow computer stutter. */
let copied = 0

/** Scaling takes ten times as long as copying pixels, so a picture that stands still is scaled once. */
export function drawStill(g: Context, frame: Frame) {
  const at = g.getTransform()
  const { a, b, c, d, e, f } = at
  const size = Math.abs(a * d) * frame.scale ** 2 * frame.cutWidth * frame.cutHeight
  const isTurned = b !== 0 || c !== 0
  // Only the stage draws a frame again and again in one size. For pictures that games paint, a scaled copy is no use.
  const isOnStage = !('transferToImageBitmap' in g.canvas)
  const mayChange = 'getContext' in frame.image && !settled.has(frame.image)
  if (size < LARGE || isTurned || !isOnStage || mayChange) return drawFrame(g, frame)

  const isSame = (one: Still) => one.frame === frame && one.a === a && one.d === d && one.e === e && one.f === f
  let still = stills.find(isSame)
  if (!still) {
    still = { frame, a, d, e, f, since: performance.now(), isSeen: true }
    stills.push(still)
  }
  still.isSeen = true
  const hasTime = copied < g.canvas.width * g.canvas.height
  if (performance.now() - still.since > STILL && hasTime) still.copy ??= copyOf(still, g)
  if (!still.copy) return drawFrame(g, frame)
  g.resetTransform()
  g.drawImage(still.copy.image, still.copy.left, still.copy.top)
  g.setTransform(at)
}

function copyOf({ frame, a, d, e, f }: Still, { canvas: { width, height }, globalCompositeOperation }: Context) {
  const [left, across] = pixels(e + a * frame.left, a * frame.scale * frame.cutWidth, width)
  const [top, down] = pixels(f + d * frame.top, d * frame.scale * frame.cutHeight, height)
  copied += CANVAS + across * down
  const canvas = new OffscreenCanvas(across, down)
  const g = canvas.getContext('2d')!
  g.setTransform(a, 0, 0, d, e - left, f - top)
  // It decides how exactly browsers scale, and the copy must look like the picture.
  g.globalCompositeOperation = globalCompositeOperation
  drawFrame(g, frame)
  return { image: canvas.transferToImageBitmap(), left, top }
}

/** Across or down: the first pixel that a picture covers, and how many. A mirrored one has a negative `length`. */
function pixels(start: number, length: number, end: number) {
  const first = Math.max(0, Math.floor(Math.min(start, start + length)))
  const last = Math.min(end, Math.ceil(Math.max(start, start + length)))
  return [first, Math.max(1, last - first)]
}

/** The context for painting on a picture that's on the stage. Call this before each stroke: it drops the old copy. */
export function brush(frame: Frame) {
  settled.add(frame.image)
  keep(still => still.frame.image !== frame.image)
  return (frame.image as OffscreenCanvas).getContext('2d')!
}

function keep(isKept: (still: Still) => boolean) {
  for (const still of stills) if (!isKept(still)) still.copy?.image.close()
  stills = stills.filter(isKept)
}

/** Drops all copies: the graphics card has lost them, for example since its driver has started anew. */
export const forgetAll = () => keep(() => false)

/** Called after each drawing: drops copies of pictures that weren't in it. */
export function forgetOthers() {
  keep(({ isSeen }) => isSeen)
  for (const still of stills) still.isSeen = false
  copied = 0
}
