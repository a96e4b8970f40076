import type { Frame } from './frame.ts'

/** In pixels. Smaller sheets stay whole: there is little to gain. */
const LARGE = 8_000_000
/** Reading pixels is slow, so what is empty is found on a copy so many times smaller. */
const SMALLER = 4

/** Keeps of a large sheet only what is on its frames. */
export async function trimmed(sheet: ImageBitmap, frames: Frame[]): Promise<Frame[]> {
  if (sheet.width * sheet.height < LARGE) return frames
  const [width, height] = [sheet.width / SMALLER, sheet.height / SMALLER]
  const canvas = new OffscreenCanvas(Math.ceil(width), Math.ceil(height))
  const g = canvas.getContext('2d', { willReadFrequently: true })!
  g.drawImage(sheet, 0, 0, width, height)
  const copy = g.getImageData(0, 0, canvas.width, canvas.height)
  const pixels = new Uint32Array(copy.data.buffer)

  const kept = frames.map(async frame => {
    const { left, top, right, bottom } = contents(pixels, copy.width, frame)
    const [cutWidth, cutHeight] = [right - left, bottom - top]
    const image = await createImageBitmap(sheet, left, top, cutWidth, cutHeight)
    const place = { left: (left - frame.x) * frame.scale, top: (top - frame.y) * frame.scale }
    return { ...frame, image, x: 0, y: 0, cutWidth, cutHeight, ...place }
  })
  const done = await Promise.all(kept)
  sheet.close()
  return done
}

type Area = Pick<Frame, 'x' | 'y' | 'cutWidth' | 'cutHeight'>

/** What isn't empty of a frame, with a narrow margin. The copy's pixels are 0 where there is nothing. */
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
