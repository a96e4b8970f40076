import { createNoise2D } from 'simplex-noise'

export interface Noise {
  /** The brightest shade, as 0xrrggbb; the darkest is black. */
  colour: number
  /** Size of the blots in pixels; without it each pixel has a shade of its own. */
  grain?: number
  /** How many sizes of blots lie within each other, each half as large and half as strong as the last. */
  octaves?: number
  /** At 0.5 all shades are half as far from the middle shade as at 1, the default. */
  contrast?: number
  /** Without `grain`: of every three pixels in a row one is lit at random, so that no place is brighter than others. */
  even?: boolean
  /** How many times finer than pixels the noise is. Each pixel has the average light of the noise within it. */
  fine?: number
}

/** A square of noise, four bytes a pixel, different each time. */
export function noise(size: number, rules: Noise): Uint8ClampedArray<ArrayBuffer> {
  const { colour, grain, octaves = 1, contrast = 1, even, fine = 1 } = rules
  if (fine > 1) return fromAfar(noise(size * fine, { ...rules, fine: 1 }), size, fine)
  const shade = grain ? blots(grain, octaves) : even ? specks() : Math.random
  const [red, green, blue] = [colour >> 16, (colour >> 8) & 255, colour & 255]
  const pixels = new Uint8ClampedArray(4 * size * size)
  for (let y = 0, i = 0; y < size; y++) {
    for (let x = 0; x < size; x++, i += 4) {
      const light = Math.min(1, Math.max(0, 0.5 + contrast * (shade(x, y) - 0.5)))
      pixels[i] = red * light
      pixels[i + 1] = green * light
      pixels[i + 2] = blue * light
      pixels[i + 3] = 255
    }
  }
  return pixels
}

/** A colour's value to this power is its light. To average pixels, their light is added up, not their values. */
const GAMMA = 2.2

function fromAfar(pixels: Uint8ClampedArray, size: number, fine: number) {
  const light = Float64Array.from({ length: 256 }, (_, value) => (value / 255) ** GAMMA)
  const sums = new Float64Array(4 * size * size)
  for (let y = 0, i = 0; y < size * fine; y++) {
    const row = size * Math.floor(y / fine)
    for (let x = 0; x < size * fine; x++) {
      const at = 4 * (row + Math.floor(x / fine))
      for (let part = 0; part < 4; part++) sums[at + part] += light[pixels[i++]]
    }
  }
  return Uint8ClampedArray.from(sums, sum => 255 * (sum / fine ** 2) ** (1 / GAMMA))
}

/** Call the returned function for one pixel after the other, row by row: chance lights one of each three in a row. */
function specks() {
  let lit = 0
  return (x: number, y: number) => {
    if ((x + y) % 3 === 0) lit = x + Math.floor(3 * Math.random())
    return x === lit ? 1 : 0
  }
}

/** Blots of simplex noise are only this share as large as those of Perlin noise, so they're enlarged. */
const BLOT = 0.69
/** Simplex noise is shown with this share of its contrast: else faint symbols on it couldn't be read. */
const CONTRAST = 0.5

function blots(grain: number, octaves: number) {
  const height = createNoise2D()
  const unit = grain / BLOT
  const highest = 2 - 2 ** (1 - octaves)
  return (x: number, y: number) => {
    let sum = 0
    for (let part = 1, k = 0; k < octaves; k++, part /= 2) sum += part * height(x / unit / part, y / unit / part)
    return ((CONTRAST * sum) / highest + 1) / 2
  }
}
