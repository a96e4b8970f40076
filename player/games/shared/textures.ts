import type { LMVGame } from '../../core/game.ts'
import { drawFrame, type Frame, painted } from '../../stage/frame.ts'
import { type Noise, noise } from './noise.ts'

export const fromPixels = (pixels: Uint8ClampedArray<ArrayBuffer>, width: number) => {
  const image = new ImageData(pixels, width)
  return painted(width, image.height, g => g.putImageData(image, 0, 0))
}

export const noiseTexture = (size: number, rules: Noise) => fromPixels(noise(size, rules), size)

/** The layer's height on most computers: that of a 16:9 screen. */
const DESKTOP = 1152

/** Fits noise to a game's layer. `grain` is in design pixels; without it noise is as fine on phones as on desktops. */
export const noiseFor = (game: LMVGame, { grain, ...rules }: Noise): Noise =>
  grain ? { ...rules, grain: game.hScale(grain) } : { ...rules, fine: Math.max(1, Math.round(DESKTOP / game.height)) }

/** Cuts a texture to a circle. */
export const round = (texture: Frame) =>
  painted(texture.width, texture.height, g => {
    g.arc(texture.width / 2, texture.height / 2, texture.width / 2, 0, 2 * Math.PI)
    g.clip()
    drawFrame(g, texture)
  })

/** A texture cut to the outline of a picture, without the picture's colours. */
export const cutOut = (texture: Frame, shape: Frame) =>
  painted(shape.width, shape.height, g => {
    drawFrame(g, shape)
    g.globalCompositeOperation = 'source-in'
    drawFrame(g, texture)
  })

/** A picture in one flat colour, as opaque as it was. */
export const silhouette = (picture: Frame, colour: string) =>
  painted(picture.width, picture.height, g => {
    drawFrame(g, picture)
    g.globalCompositeOperation = 'source-in'
    g.fillStyle = colour
    g.fillRect(0, 0, picture.width, picture.height)
  })

/** A picture as if behind coloured glass: white takes the colour, what is dark stays dark. */
export const tinted = (picture: Frame, colour: string) =>
  painted(picture.width, picture.height, g => {
    drawFrame(g, picture)
    g.globalCompositeOperation = 'multiply'
    g.fillStyle = colour
    g.fillRect(0, 0, picture.width, picture.height)
    g.globalCompositeOperation = 'destination-in'
    drawFrame(g, picture)
  })

/** Calls `make` only once for the same arguments. */
export function remembered<Wanted extends unknown[], Made>(make: (...wanted: Wanted) => Made) {
  const made = new Map<string, Made>()
  return (...wanted: Wanted) => {
    const key = JSON.stringify(wanted)
    if (!made.has(key)) made.set(key, make(...wanted))
    return made.get(key)!
  }
}
