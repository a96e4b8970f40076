import { radians } from '../framework/paint.ts'
import { circles, field, type Shape } from './nest.ts'

const DIRECTIONS = 4096

/** A field for discs whose colour depends on the direction from the middle, such as discs cut into sectors. */
export const polar = (size: number) =>
  field(size, circles, DIRECTIONS, (x, y) => ((Math.atan2(y, x) / (2 * Math.PI) + 1) % 1) * DIRECTIONS)

interface Sectors {
  radius: number
  /** Two colours, as pixels. The first shows at angles for which `first` is true: degrees clockwise from the right. */
  colours: number[]
  first: (degrees: number) => boolean
  /** How wide a sector is, in degrees. */
  angle: number
}

/** A disc cut into sectors. If they are finer than a pixel even at its rim, it has one mixed colour. */
export function sectored({ radius, colours: [a, b], first, angle }: Sectors): Shape {
  const mixed = radians(angle) * radius < 1 ? mix(a, b) : 0
  const at = (direction: number) => mixed || (first(((direction + 0.5) * 360) / DIRECTIONS) ? a : b)
  return { radius, colours: new Uint32Array(DIRECTIONS).map((_, direction) => at(direction)) }
}

const mix = (a: number, b: number) => ((((a >>> 1) & 0x7f7f7f) + ((b >>> 1) & 0x7f7f7f)) | (255 << 24)) >>> 0

/** How far an angle is into its period, even if it's below 0. Several times as fast as "%". */
export const within = (period: number, degrees: number) => degrees - period * Math.floor(degrees / period)
