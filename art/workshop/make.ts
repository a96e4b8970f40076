import { pathToFileURL } from 'node:url'
import { type Canvas, PngFilter } from '@napi-rs/canvas'
import sharp from 'sharp'
import type { Art, Drawing } from '../drawing.ts'
import type { Order } from './catalogue.ts'
import { descriptionOf, paintAtlas, paintImage, paintSheet } from './paint.ts'
import { speak, speechRate } from './speak.ts'
import { level, synthesise, toMp3, trim } from './synth.ts'

// The studio's workers keep the cores busy already, so one thread in each will do.
sharp.concurrency(1)

/** A file's content. Pictures for this machine alone are packed `quickly`: they're larger, but there much sooner. */
export async function make(order: Order, quickly = false): Promise<Buffer> {
  const { default: art }: { default: Art } = await import(/* @vite-ignore */ pathToFileURL(order.module).href)
  const drawing = art[order.name]
  if (drawing.kind === 'data') return Buffer.from(JSON.stringify(drawing.value()))
  if (drawing.kind === 'sound') return toMp3(synthesise(drawing))
  if (drawing.kind === 'speech') return toMp3(level(trim(await speak(drawing.words))), speechRate)
  if (order.format === 'json') {
    if (drawing.kind !== 'atlas') throw new Error('only an atlas has a description')
    return Buffer.from(JSON.stringify(descriptionOf(drawing, order.scale)))
  }
  const canvas = paint(drawing, order)
  if (order.format === 'jpg') return canvas.encode('jpeg', 88)
  if (quickly) return canvas.encode('png', { filters: PngFilter.None, compressionLevel: 1 })
  return toPng(canvas, 'fewColours' in drawing && drawing.fewColours)
}

/** Keeps every pixel as it is, unless the drawing itself wants a palette. */
function toPng(canvas: Canvas, fewColours?: boolean) {
  const { width, height } = canvas
  const { data } = canvas.getContext('2d').getImageData(0, 0, width, height)
  if (fewColours || fitsPalette(new Uint32Array(data.buffer))) {
    return sharp(data, { raw: { width, height, channels: 4 } })
      .png({ palette: true, effort: 4, dither: 0.5, compressionLevel: 9 })
      .toBuffer()
  }
  // Filters make most drawings larger, but a few much smaller: a quick try tells.
  const { None, Sub, Up } = PngFilter
  const encode = (filters: number, compressionLevel: number) => canvas.encodeSync('png', { filters, compressionLevel })
  const mixed = None | Sub | Up
  return encode(encode(None, 1).length < encode(mixed, 1).length ? None : mixed, 8)
}

function fitsPalette(pixels: Uint32Array) {
  const colours = new Set<number>()
  return pixels.every(pixel => colours.add(pixel).size <= 256)
}

function paint(
  drawing: Exclude<Drawing, { kind: 'data' | 'sound' | 'speech' }>,
  { sheet, scale, lang }: Order,
): Canvas {
  if (drawing.kind === 'atlas') return paintAtlas(drawing, scale, lang)
  if (drawing.kind === 'image') return paintImage(drawing, scale, lang)
  if (!sheet) throw new Error('drawn as a sheet, but asked for as an image')
  return paintSheet(drawing, sheet, lang)
}
