import { drawSmaller, type Frame, painted } from './frame.ts'

/** In pixels. Smaller pictures stay as they are: there is little to gain. */
const LARGE = 1_000_000
/** Reading pixels is slow: empty margins are looked for on a copy this many times smaller. */
const SMALLER = 4

/** A picture that the browser keeps packed until it's drawn. */
export async function packed(file: Blob) {
  const image = new Image()
  image.src = URL.createObjectURL(file)
  await new Promise((done, fail) => {
    image.onload = done
    image.onerror = () => fail(new Error('not a picture'))
  })
  return image
}

/** The last of the large pictures that are being unpacked: side by side they'd fill the memory. */
let queue: Promise<unknown> = Promise.resolve()

/** Keeps only the frames of a large picture, without empty margins and no larger than they're shown. */
export async function unpacked(file: Blob, shown: number, cut: (image: ImageBitmap) => Frame[]) {
  const { width, height, src } = await packed(file)
  URL.revokeObjectURL(src)
  if (width * height < LARGE) return cut(await createImageBitmap(file))
  const kept = queue.then(async () => {
    const image = await createImageBitmap(file)
    const frames = trimmed(image, cut(image), shown)
    image.close()
    return frames
  })
  queue = kept.catch(() => {})
  return kept
}

function trimmed(image: ImageBitmap, frames: Frame[], shown: number): Frame[] {
  const canvas = new OffscreenCanvas(Math.ceil(image.width / SMALLER), Math.ceil(image.height / SMALLER))
  const g = canvas.getContext('2d', { willReadFrequently: true })!
  g.drawImage(image, 0, 0, image.width / SMALLER, image.height / SMALLER)
  const copy = g.getImageData(0, 0, canvas.width, canvas.height)
  const pixels = new Uint32Array(copy.data.buffer)

  // Several frames may be the same part of an atlas.
  const kept = new Map<string, Frame>()
  return frames.map(frame => {
    const place = `${frame.x} ${frame.y} ${frame.cutWidth} ${frame.cutHeight}`
    if (!kept.has(place)) kept.set(place, keep(frame))
    return kept.get(place)!
  })

  function keep(frame: Frame): Frame {
    const { left, top, right, bottom } = contents(pixels, copy.width, frame)
    const size = Math.min(1, frame.scale * shown)
    const cut = { x: left, y: top, cutWidth: right - left, cutHeight: bottom - top, scale: 1, left: 0, top: 0 }
    const [width, height] = [cut.cutWidth * size, cut.cutHeight * size]
    const small = painted(
      Math.ceil(width),
      Math.ceil(height),
      g => {
        drawSmaller(g, { ...frame, ...cut, width: cut.cutWidth, height: cut.cutHeight }, width, height)
        // Repeats the edge beneath the last column and row: these may be half filled, and would let the ground through.
        g.globalCompositeOperation = 'destination-over'
        g.drawImage(image, right - 1, top, 1, cut.cutHeight, Math.floor(width), 0, 1, height)
        g.drawImage(image, left, bottom - 1, cut.cutWidth, 1, 0, Math.floor(height), Math.ceil(width), 1)
      },
      { smooth: true },
    )
    return {
      ...small,
      image: (small.image as OffscreenCanvas).transferToImageBitmap(),
      scale: frame.scale / size,
      width: frame.width,
      height: frame.height,
      left: (left - frame.x) * frame.scale,
      top: (top - frame.y) * frame.scale,
    }
  }
}

type Area = Pick<Frame, 'x' | 'y' | 'cutWidth' | 'cutHeight'>

/** The part of a frame that isn't empty, with a narrow margin. An empty frame gives one pixel. In `copy` 0 is empty. */
export function contents(copy: Uint32Array, copyWidth: number, { x, y, cutWidth, cutHeight }: Area) {
  const [right, bottom] = [x + cutWidth, y + cutHeight]
  const found = { left: right, top: bottom, right: x, bottom: y }
  for (let row = Math.floor(y / SMALLER); row < bottom / SMALLER; row++) {
    for (let column = Math.floor(x / SMALLER); column < right / SMALLER; column++) {
      if (!copy[row * copyWidth + column]) continue
      found.left = Math.min(found.left, (column - 1) * SMALLER)
      found.top = Math.min(found.top, (row - 1) * SMALLER)
      found.right = Math.max(found.right, (column + 2) * SMALLER)
      found.bottom = Math.max(found.bottom, (row + 2) * SMALLER)
    }
  }
  if (found.right <= found.left) return { left: x, top: y, right: x + 1, bottom: y + 1 }
  return {
    left: Math.max(found.left, x),
    top: Math.max(found.top, y),
    right: Math.min(found.right, right),
    bottom: Math.min(found.bottom, bottom),
  }
}
