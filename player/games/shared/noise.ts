import { createNoise2D } from 'simplex-noise'

export interface Noise {
  /** The brightest shade, as 0xrrggbb; the darkest is black. */
  colour: number
  /** Size of its blots in pixels; without it each pixel is on its own. */
  grain?: number
  /** Blots in blots, each half as large and half as strong. */
  octaves?: number
}

/** A square of noise, four bytes a pixel, another one each time. */
export function noise(size: number, { colour, grain, octaves = 1 }: Noise) {
  const level = grain ? blots(grain, octaves) : Math.random
  const channels = [colour >> 16, (colour >> 8) & 255, colour & 255]
  const pixels = new Uint8ClampedArray(4 * size * size)
  for (let i = 0; i < size * size; i++) {
    const shade = level(i % size, Math.floor(i / size))
    for (let k = 0; k < 3; k++) pixels[4 * i + k] = channels[k] * shade
    pixels[4 * i + 3] = 255
  }
  return pixels
}

function blots(grain: number, octaves: number) {
  const height = createNoise2D()
  const strengths = Array.from({ length: octaves }, (_, k) => 0.5 ** k)
  const range = strengths.reduce((sum, strength) => sum + strength)
  return (x: number, y: number) => {
    const sum = strengths.reduce(
      (sum, strength) => sum + strength * height(x / grain / strength, y / grain / strength),
      0,
    )
    return (sum / range + 1) / 2
  }
}
