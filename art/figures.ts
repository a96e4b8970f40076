import { readFileSync } from 'node:fs'
import { createRequire } from 'node:module'
import { createCanvas, Image } from '@napi-rs/canvas'
import { parts } from './colours.ts'
import type { Brush } from './drawing.ts'

const icons = createRequire(import.meta.url).resolve('@iconify-json/noto/icons.json')
let text: string | undefined

/** The shapes in an emoji's SVG. Of the package's large file only the emoji's own line is parsed. */
function bodyOf(name: string): string {
  text ??= readFileSync(icons, 'utf8')
  const at = text.indexOf(`\n\t\t"${name}": {`)
  if (at < 0) throw new Error(`there is no emoji "${name}", but there is: ${alike(name).join(', ')}`)
  const [, key, value] = /"(body|parent)": (".*")/.exec(text.slice(at, text.indexOf('}', text.indexOf('\n', at + 1))))!
  return key === 'parent' ? bodyOf(JSON.parse(value)) : JSON.parse(value)
}

/** Emojis that share a word with this name. */
function alike(name: string) {
  const names = [...text!.matchAll(/^\t\t"([^"]+)": \{/gm)].map(([, found]) => found)
  return names.filter(found => found.split('-').some(word => name.split('-').includes(word))).slice(0, 20)
}

const images = new Map<string, Image>()

function picture(key: string, inside = () => bodyOf(key)) {
  let found = images.get(key)
  if (!found) {
    const spaces = 'xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink"'
    found = new Image()
    found.src = Buffer.from(`<svg ${spaces} width="512" height="512" viewBox="0 0 128 128">${inside()}</svg>`)
    images.set(key, found)
  }
  return found
}

export interface Pose {
  /** Degrees clockwise. */
  turn?: number
  /** Looks the other way. */
  flip?: boolean
}

export interface Look extends Pose {
  /** Replaces one of the emoji's colours, which is written as in its SVG. */
  exchange?: readonly [from: string, to: string]
}

/** An emoji around a point, by its name in the package @iconify-json/noto. */
export function emoji(g: Brush, name: string, x: number, y: number, size: number, { exchange, ...pose }: Look = {}) {
  const figure = exchange ? picture(`${name} ${exchange}`, () => bodyOf(name).replaceAll(...exchange)) : picture(name)
  put(g, figure, x, y, size, pose)
}

/** The emoji as an open line drawing on a transparent ground; `width` is that of its lines, in 128ths of the size. */
export function outlined(
  g: Brush,
  name: string,
  x: number,
  y: number,
  size: number,
  { colour, width = 2.5, ...pose }: Pose & { colour: string; width?: number },
) {
  const inside = () => {
    const shapes = bodyOf(name).replace(/<(\w+Gradient)[\s\S]*?<\/\1>|(fill|stroke|opacity|style)[\w-]*="[^"]*"/g, '')
    return `<g fill="none" stroke="${colour}" stroke-width="${width}" stroke-linejoin="round">${shapes}</g>`
  }
  put(g, picture(`${name} ${colour} ${width}`, inside), x, y, size, pose)
}

function put(g: Brush, figure: Image, x: number, y: number, size: number, { turn = 0, flip = false }: Pose) {
  g.save()
  g.translate(x, y)
  g.rotate((turn * Math.PI) / 180)
  if (flip) g.scale(-1, 1)
  g.drawImage(figure, -size / 2, -size / 2, size, size)
  g.restore()
}

/**
 * Turns a painting into a single colour: only its opacity varies, so that an eye's art has no other hue, not even at
 * its edges. With `detail` 0 it's a silhouette. Towards 1, dark places become transparent, so that the inside shows; on
 * a `bright` page light places do.
 */
export function inOneColour(
  g: Brush,
  colour: string,
  paint: (g: Brush) => void,
  { detail = 0, bright = false }: { detail?: number; bright?: boolean } = {},
) {
  const layer = createCanvas(g.canvas.width, g.canvas.height)
  const own = layer.getContext('2d')
  own.setTransform(g.getTransform())
  paint(own)
  const pixels = own.getImageData(0, 0, layer.width, layer.height)
  const { data } = pixels
  const light = (k: number) => data[k] * 0.3 + data[k + 1] * 0.59 + data[k + 2] * 0.11
  let darkest = 255
  let lightest = 0
  for (let k = 0; k < data.length; k += 4) {
    if (data[k + 3] < 255) continue
    darkest = Math.min(darkest, light(k))
    lightest = Math.max(lightest, light(k))
  }
  const [red, green, blue] = parts(colour)
  for (let k = 0; k < data.length; k += 4) {
    const dark = Math.min(1, Math.max(0, (lightest - light(k)) / (lightest - darkest || 1)))
    data[k] = red
    data[k + 1] = green
    data[k + 2] = blue
    data[k + 3] *= 1 - detail * (bright ? 1 - dark : dark)
  }
  own.putImageData(pixels, 0, 0)
  g.save()
  g.resetTransform()
  g.drawImage(layer, 0, 0)
  g.restore()
}

/** Turns a painting into a flat colour on a flat ground, without soft edges: for pictures whose pixels a game reads. */
export function inTwoColours(g: Brush, colour: string, ground: string, paint: (g: Brush) => void) {
  const { width, height } = g.canvas
  const own = createCanvas(width, height).getContext('2d')
  own.setTransform(g.getTransform())
  paint(own)
  const pixels = own.getImageData(0, 0, width, height)
  const colours = [parts(ground), parts(colour)]
  for (let k = 0; k < pixels.data.length; k += 4) pixels.data.set([...colours[+(pixels.data[k + 3] > 127)], 255], k)
  g.putImageData(pixels, 0, 0)
}
