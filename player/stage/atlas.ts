import { type Frame, frame, type Picture, turnedBack } from './frame.ts'

interface Size {
  w: number
  h: number
}

export interface Place extends Size {
  x: number
  y: number
}

/** As all sprite packers describe one. */
export interface PackedFrame {
  /** Where it lies in the atlas. Its size is that of the upright frame, also when it lies there `rotated` clockwise. */
  frame: Place
  rotated: boolean
  trimmed: boolean
  /** The whole frame, and where in it the part lies that is left without its empty margins. */
  sourceSize: Size
  spriteSourceSize: Place
}

/** The description of an atlas. Packers write a list as well. */
export interface AtlasFrames {
  frames: Record<string, PackedFrame> | (PackedFrame & { filename: string })[]
  /** The size is that of the whole picture. */
  meta?: { size?: Size }
}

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
  const isInside = ({ x, y, width, height }: Frame) => x + width <= image.width && y + height <= image.height
  const size = meta?.size
  const fits = size ? size.w === image.width && size.h === image.height : parts.every(isInside)
  // A package may have brought only one of the two.
  if (!fits) throw new Error('its description is that of another picture')
  return parts
}

/** Upright, and with the margins that were cut off. */
export function whole(part: Frame, { rotated, spriteSourceSize: { x, y }, sourceSize: { w, h } }: PackedFrame): Frame {
  const upright = rotated ? turnedBack(part) : part
  return { ...upright, left: upright.left + x, top: upright.top + y, width: w, height: h }
}
