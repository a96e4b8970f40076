/** A grating that fades away towards the rim. */
export interface GaborPatch {
  width: number
  height: number
  /** Pixels from one stripe to the next. In a patch that isn't square this holds only for upright stripes. */
  wavelength: number
  /** In degrees: 0 stands the stripes upright, 90 lays them flat. */
  orientation: number
  /** In degrees: at 0 the stripe nearest to the colour `high` runs through the middle. */
  phase: number
  /** Contrast: 0 is one flat colour, 1 the whole range between the two colours. */
  amplitude: number
}

/** The patch's pixels, four bytes each, shaded from `low` to `high`, both as 0xrrggbb. */
export function gabor(patch: GaborPatch, low: number, high: number) {
  const { width, height, wavelength, amplitude } = patch
  const colours = shades(low, high)
  const turned = (patch.orientation * Math.PI) / 180
  const phase = (patch.phase * Math.PI) / 180
  const cycles = Math.PI * (width / wavelength)
  const across = ripple(width, cycles * Math.cos(turned), phase)
  const down = ripple(height, -cycles * Math.sin(turned))

  const pixels = new Uint32Array(width * height)
  for (let y = 0, i = 0; y < height; y++) {
    const cosine = 127.5 * amplitude * down.cosine[y]
    const sine = 127.5 * amplitude * down.sine[y]
    for (let x = 0; x < width; x++, i++) {
      // cos(a + b) = cos a cos b - sin a sin b: no cosine for each pixel.
      const level = 127.5 + across.cosine[x] * cosine - across.sine[x] * sine
      pixels[i] = colours[Math.max(0, Math.min(255, Math.trunc(level)))]
    }
  }
  return new Uint8ClampedArray(pixels.buffer)
}

/** The waves along one side of the patch, fading towards its ends. */
function ripple(length: number, cycles: number, phase = 0) {
  const cosine = new Float64Array(length)
  const sine = new Float64Array(length)
  for (let i = 0; i < length; i++) {
    const at = (2 * i) / length - 1
    const strength = Math.exp(-4 * at ** 2)
    cosine[i] = strength * Math.cos(phase + cycles * at)
    sine[i] = strength * Math.sin(phase + cycles * at)
  }
  return { cosine, sine }
}

/** All 256 shades from `low` to `high`, as numbers that fit an image's pixels. */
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
