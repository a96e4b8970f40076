import { createCanvas } from '@napi-rs/canvas'
import type { Language } from '../../player/core/languages.ts'
import type { AtlasFrames, Place } from '../../player/stage/atlas.ts'
import type { Atlas, Image, Moment, Paint, Sheet } from '../drawing.ts'
import type { Frames } from './catalogue.ts'

interface Size {
  width: number
  height: number
}

/** Paints in the drawing's own units onto a canvas of its own, so that nothing runs into a neighbouring frame. */
export function paintFrame(drawing: Size & { paint: Paint }, size: Size, moment: Moment) {
  const canvas = createCanvas(Math.ceil(size.width), Math.ceil(size.height))
  const g = canvas.getContext('2d')
  g.scale(size.width / drawing.width, size.height / drawing.height)
  drawing.paint(g, moment)
  return canvas
}

export const paintImage = (drawing: Image, scale: number, lang: Language) =>
  paintFrame(drawing, sizeOf(drawing, scale), { frame: 0, frames: 1, lang })

const sizeOf = ({ width, height, scale }: Image, factor: number) => ({
  width: Math.round(width * scale * factor),
  height: Math.round(height * scale * factor),
})

/** Columns of a nearly square sheet. With `mustFill` all rows are full: the player takes empty places for frames. */
function columnsOf(frames: number, size: Size, mustFill: boolean) {
  const ideal = Math.max(1, Math.round(Math.sqrt((frames * size.height) / size.width)))
  let columns = Math.min(ideal, frames)
  if (mustFill) while (frames % columns) columns++
  return columns
}

export function paintSheet(drawing: Sheet, size: Frames, lang: Language) {
  const frames = size.frames ?? drawing.frames
  if (!frames) throw new Error('neither the asset row nor the drawing says how many frames there are')
  const columns = columnsOf(frames, size, !size.frames)
  const rows = Math.ceil(frames / columns)
  const canvas = createCanvas(Math.ceil(columns * size.width), Math.ceil(rows * size.height))
  const g = canvas.getContext('2d')
  for (let frame = 0; frame < frames; frame++) {
    const x = (frame % columns) * size.width
    const y = Math.floor(frame / columns) * size.height
    g.drawImage(paintFrame(drawing, size, { frame, frames, lang }), Math.floor(x), Math.floor(y))
  }
  return canvas
}

/** Places frames row by row, each image only once. Atlases with equal names and sizes can share a description. */
export function layOut({ frames }: Atlas, scale: number) {
  const gap = 2
  const sizes = Object.entries(frames).map(([name, image]) => ({ name, image, ...sizeOf(image, scale) }))
  const painted = new Map<Image, string>()
  const area = sizes.reduce((sum, { width, height }) => sum + (width + gap) * (height + gap), 0)
  const limit = Math.max(Math.sqrt(area) * 1.1, ...sizes.map(({ width }) => width))
  const places: Record<string, Place> = {}
  let x = 0
  let y = 0
  let rowHeight = 0
  let width = 0
  for (const { name, image, width: w, height: h } of sizes) {
    const same = painted.get(image)
    if (same) {
      places[name] = places[same]
      continue
    }
    painted.set(image, name)
    if (x + w > limit) {
      x = 0
      y += rowHeight + gap
      rowHeight = 0
    }
    places[name] = { x, y, w, h }
    x += w + gap
    rowHeight = Math.max(rowHeight, h)
    width = Math.max(width, x)
  }
  return { width, height: y + rowHeight, places }
}

/** Tells the player where the frames lie. */
export function descriptionOf(drawing: Atlas, scale: number): AtlasFrames {
  const { width, height, places } = layOut(drawing, scale)
  const frames = Object.entries(places).map(([name, frame]) => {
    const { w, h } = frame
    return [
      name,
      { frame, rotated: false, trimmed: false, spriteSourceSize: { x: 0, y: 0, w, h }, sourceSize: { w, h } },
    ]
  })
  return { frames: Object.fromEntries(frames), meta: { size: { w: width, h: height } } }
}

export function paintAtlas(drawing: Atlas, scale: number, lang: Language) {
  const { width, height, places } = layOut(drawing, scale)
  const canvas = createCanvas(Math.ceil(width), Math.ceil(height))
  const g = canvas.getContext('2d')
  const painted = new Map(Object.entries(places).map(([name, place]) => [place, drawing.frames[name]]))
  for (const [{ x, y }, image] of painted) g.drawImage(paintImage(image, scale, lang), x, y)
  return canvas
}
