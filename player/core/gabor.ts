/** A grating that fades away towards the rim. */
export interface GaborPatch {
  width: number
  height: number
  /** In pixels, from one stripe to the next. */
  wavelength: number
  /** In degrees: 0 stands the stripes upright, 90 lays them flat. */
  orientation: number
  /** In degrees: at 0 the brightest stripe runs through the middle. */
  phase: number
  /** From 0, one flat colour, to 1, the whole range between the two. */
  amplitude: number
}

/** The patch's pixels, four bytes each, shaded from one colour (level 0) to the other (level 255), both as 0xrrggbb. */
export function gabor(patch: GaborPatch, low: number, high: number) {
  const { width, height, wavelength, amplitude } = patch
  const colours = shades(low, high)
  const across = envelope(width)
  const down = envelope(height)
  const turned = (patch.orientation * Math.PI) / 180
  const phase = (patch.phase * Math.PI) / 180
  const cycles = Math.PI * (width / wavelength)
  const alongX = cycles * Math.cos(turned)
  const alongY = -cycles * Math.sin(turned)

  const pixels = new Uint32Array(width * height)
  for (let y = 0, i = 0; y < height; y++) {
    const start = phase + alongY * ((2 * y) / height - 1)
    for (let x = 0; x < width; x++, i++) {
      const wave = Math.cos(start + alongX * ((2 * x) / width - 1))
      pixels[i] = colours[Math.trunc(((wave * amplitude * across[x] * down[y] + 1) / 2) * 255)]
    }
  }
  return new Uint8ClampedArray(pixels.buffer)
}

const envelope = (length: number) =>
  Float64Array.from({ length }, (_, at) => Math.exp(-4 * ((2 * at) / length - 1) ** 2))

/** All 256 levels from one colour to the other, each channel on its own, as numbers that an image holds. */
export function shades(low: number, high: number) {
  const bytes = new Uint8ClampedArray(4 * 256).fill(255)
  for (let level = 0; level < 256; level++) {
    for (const [channel, shift] of [16, 8, 0].entries()) {
      const from = (low >> shift) & 255
      const to = (high >> shift) & 255
      bytes[4 * level + channel] = from + ((to - from) * level) / 255
    }
  }
  return new Uint32Array(bytes.buffer)
}
