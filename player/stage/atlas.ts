import { type Frame, frame, type Picture, turnedBack } from './frame.ts'

interface Size {
  w: number
  h: number
}

export interface Place extends Size {
  x: number
  y: number
}

/** As sprite packers describe one. Some say only where it lies: then it's upright, and all there is. */
export interface PackedFrame {
  /** Where it lies in the atlas. Its size is that of the upright frame, also when it lies there `rotated` clockwise. */
  frame: Place
  rotated?: boolean
  trimmed?: boolean
  /** The whole frame, and where in it the part lies that is left without its empty margins. */
  sourceSize?: Size
  spriteSourceSize?: Place
}

/** The description of an atlas. Packers write a list as well. */
export interface AtlasFrames {
  frames: Record<string, PackedFrame> | (PackedFrame & { filename: string })[]
  /** The size is that of the whole picture. */
  meta?: { size?: Size }
}

/** So our descriptions name a frame that a package may call as it likes. */
export const ANY_NAME = 'any name'

const { compare } = new Intl.Collator('en', { numeric: true })

/** What a sprite packer says of the frames, in the order of their names. */
export function framesOf({ frames }: AtlasFrames) {
  const list = Array.isArray(frames)
    ? frames.map(({ filename, ...frame }) => ({ name: filename, ...frame }))
    : Object.entries(frames).map(([name, frame]) => ({ name, ...frame }))
  const folders = new Set(list.map(({ name }) => name.slice(0, name.lastIndexOf('/') + 1)))
  const [shared] = folders.size === 1 ? folders : ['']
  // They are called after the files that they were.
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
  // A package may have brought only one of the two.
  const fits = w === image.width && h === image.height && parts.every(isInside)
  if (!fits) throw new Error('its description is that of another picture')
  return parts
}

/** Upright, and with the margins that were cut off. */
export function whole(part: Frame, { rotated, spriteSourceSize, sourceSize }: PackedFrame): Frame {
  const upright = rotated ? turnedBack(part) : part
  const { x, y } = spriteSourceSize ?? { x: 0, y: 0 }
  const { w, h } = sourceSize ?? { w: upright.width, h: upright.height }
  return { ...upright, left: upright.left + x, top: upright.top + y, width: w, height: h }
}
