import { radians } from '../framework/paint.ts'
import { circles, field, type Shape } from './nest.ts'

const DIRECTIONS = 4096

/** The field of discs that look different in each direction. */
export const polar = (size: number) =>
  field(size, circles, DIRECTIONS, (x, y) => ((Math.atan2(y, x) / (2 * Math.PI) + 1) % 1) * DIRECTIONS)

interface Sectors {
  radius: number
  /** Two pixels. The first shows where `first` says so of an angle, in degrees clockwise from the right. */
  colours: number[]
  first: (degrees: number) => boolean
  /** How wide a sector is, in degrees. */
  angle: number
}

/** A disc cut into sectors. Where they are finer than a pixel they run into one mixed colour. */
export function sectored({ radius, colours: [a, b], first, angle }: Sectors): Shape {
  const mixed = radians(angle) * radius < 1 ? mix(a, b) : 0
  const at = (direction: number) => mixed || (first(((direction + 0.5) * 360) / DIRECTIONS) ? a : b)
  return { radius, colours: Uint32Array.from({ length: DIRECTIONS }, (_, direction) => at(direction)) }
}

const mix = (a: number, b: number) => ((((a >>> 1) & 0x7f7f7f) + ((b >>> 1) & 0x7f7f7f)) | (255 << 24)) >>> 0

/** An angle from 0 to below 360. */
export const around = (degrees: number) => ((degrees % 360) + 360) % 360
