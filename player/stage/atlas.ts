import { type Frame, frame, type Picture, turnedBack } from './frame.ts'

interface Size {
  w: number
  h: number
}

export interface Place extends Size {
  x: number
  y: number
}

/** A frame as sprite packers describe it. If they say only where it lies, it's upright and nothing was cut off. */
export interface PackedFrame {
  /** The frame's place in the atlas. Even if it's `rotated` clockwise there, the size is that of the upright frame. */
  frame: Place
  rotated?: boolean
  trimmed?: boolean
  /** The size of the whole frame, with its empty margins. */
  sourceSize?: Size
  /** The part of the whole frame that is left without empty margins. */
  spriteSourceSize?: Place
}

/** The description of an atlas. Some packers write its frames as a list. */
export interface AtlasFrames {
  frames: Record<string, PackedFrame> | (PackedFrame & { filename: string })[]
  /** `size` is that of the whole atlas. */
  meta?: { size?: Size }
}

/** A frame that has this name in the program's own atlas may have any other name in that of an asset package. */
export const ANY_NAME = 'any name'

const { compare } = new Intl.Collator('en', { numeric: true })

/** The frames of an atlas, in the order of their names. */
export function framesOf({ frames }: AtlasFrames) {
  const list = Array.isArray(frames)
    ? frames.map(({ filename, ...frame }) => ({ name: filename, ...frame }))
    : Object.entries(frames).map(([name, frame]) => ({ name, ...frame }))
  const folders = new Set(list.map(({ name }) => name.slice(0, name.lastIndexOf('/') + 1)))
  const [shared] = folders.size === 1 ? folders : ['']
  // Packers name frames after the files that they were made of.
  const short = (name: string) =>
    name.slice(shared.length).replace(/\.(png|jpe?g|gif|webp|bmp|tga|tiff?|psd|svg)$/i, '')
  return list.map(one => ({ ...one, name: short(one.name) })).sort((a, b) => compare(a.name, b.name))
}

export function cutOut(image: Picture, frames: PackedFrame[], { meta }: AtlasFrames) {
  const parts = frames.map(({ rotated, frame: { x, y, w, h } }) =>
    rotated ? frame(image, x, y, h, w) : frame(image, x, y, w, h),
  )
  const isInside = ({ x, y, width, height }: Frame) =>
    Math.min(x, y) >= 0 && x + width <= image.width && y + height <= image.height
  const { w, h } = meta?.size ?? { w: image.width, h: image.height }
  // An asset package may have replaced only the picture, or only its description, so they may not fit.
  const fits = w === image.width && h === image.height && parts.every(isInside)
  if (!fits) throw new Error('its description is that of another picture')
  return parts
}

/** The frame as it was before packing: upright, and with its empty margins. */
export function whole(part: Frame, { rotated, spriteSourceSize, sourceSize }: PackedFrame): Frame {
  const upright = rotated ? turnedBack(part) : part
  const { x, y } = spriteSourceSize ?? { x: 0, y: 0 }
  const { w, h } = sourceSize ?? { w: upright.width, h: upright.height }
  return { ...upright, left: upright.left + x, top: upright.top + y, width: w, height: h }
}
