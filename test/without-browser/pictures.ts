import { type Canvas, createCanvas, Image, loadImage, type SKRSContext2D } from '@napi-rs/canvas'
import type { ICanvasAdapter, ICanvasAdapterCaller } from 'happy-dom'

const pictures: (Canvas | Image)[] = []

function newCanvas(width: number, height: number) {
  const canvas = createCanvas(width, height)
  pictures.push(canvas)
  return canvas
}

export async function unpack(file: ArrayBuffer) {
  const image = await loadImage(file)
  pictures.push(image)
  return image
}

function free(picture: Canvas | Image) {
  if (picture instanceof Image) picture.src = Buffer.alloc(0)
  else picture.width = picture.height = 1
}

/** Call this when a test is done: the garbage collector, which doesn't see pictures' sizes, would keep gigabytes. */
export function freePictures() {
  for (const picture of pictures.splice(0)) free(picture)
}

const contexts = new WeakMap<object, SKRSContext2D>()

export const contextOf = (element: object) => contexts.get(element)!

/** Gives the page's canvas elements something to draw on, which changes its size with theirs. */
export const canvasElements = {
  getContext({ canvas: element }: ICanvasAdapterCaller, _kind: string, options?: object) {
    if (!contexts.has(element)) {
      const canvas = newCanvas(element.width, element.height)
      for (const side of ['width', 'height'] as const) {
        Object.defineProperty(element, side, { get: () => canvas[side], set: value => (canvas[side] = value) })
      }
      contexts.set(element, canvas.getContext('2d', options))
    }
    return contexts.get(element)
  },
} as unknown as ICanvasAdapter

export class OffscreenCanvas {
  constructor(width: number, height: number) {
    const canvas = newCanvas(width, height)
    // biome-ignore lint/correctness/noConstructorReturn: a canvas can only be made by its own function
    return Object.assign(canvas, { transferToImageBitmap: () => canvas, close: () => free(canvas) })
  }
}

export async function createImageBitmap(file: ArrayBuffer) {
  const image = await unpack(file)
  return Object.assign(image, { close: () => free(image) })
}

/** The pictures that the page's elements have loaded. */
export const shownBy = new WeakMap<object, Image>()

const prototype = Object.getPrototypeOf(createCanvas(1, 1).getContext('2d'))
const { drawImage } = prototype
prototype.drawImage = function (image: object, ...place: number[]) {
  drawImage.call(this, shownBy.get(image) ?? image, ...place)
}
