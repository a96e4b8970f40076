import { gabor } from '../../core/gabor.ts'
import { fromPixels } from './textures.ts'

interface Stripes {
  /** Side of the patch, in pixels. */
  size: number
  /** In pixels, from one stripe to the next. */
  wavelength: number
  /** In degrees: 0 stands the stripes upright, 90 lays them flat. */
  orientation?: number
  /** In degrees: at 0 the middle of a stripe runs through the middle of the patch. */
  phase?: number
  /** Contrast: 0 is one flat colour, 1 the whole range between the two colours. */
  amplitude?: number
}

/** A patch goes from its colour to the complement and back, so black makes a grey patch. */
export const patchColours = [0x000000, 0xff0000, 0x00ff00, 0x0000ff, 0xff00ff, 0x00ffff, 0xffff00]
const WHITE = 0xffffff

/** A square patch of stripes that fades towards its rim. Stripes of `colour` alternate with those of its complement. */
export function patch({ size, orientation = 0, phase = 0, amplitude = 1, ...rest }: Stripes, colour = 0) {
  const look = { width: size, height: size, orientation, phase, amplitude, ...rest }
  const complement = WHITE - colour
  return fromPixels(gabor(look, Math.min(colour, complement), Math.max(colour, complement)), size)
}
