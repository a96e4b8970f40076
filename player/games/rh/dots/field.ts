import type { Eye, Point } from '../../../stage/actor.ts'
import { eyeRed, onDarkMagenta, onMagenta } from '../../../stage/glasses.ts'

/** How far dots of the shifted image move, in design pixels: those of the figure, then those around it. */
type Shift = [figureX: number, figureY: number, groundX: number, groundY: number]

/** How a game hides its shapes. Lengths are design pixels. */
export interface DotRules {
  /** How many there are. Each is a picture in its design size. */
  shapes: number
  /** From one cell to the next; each has one dot at most. */
  pitch: number
  /** Share of the cells that stay empty in any case. */
  empty: number
  /** One for each precision, or one for all. */
  shifts: Shift[]
  /** The two colours in which the pictures show figure and ground. */
  keys: Keys
  /** Images with dots also outside figure and ground. Where the picture is black, the plain image never has any. */
  elsewhere?: 'plain' | 'both'
}

export interface Keys {
  figure: string
  ground: string
}

export const darkKeys: Keys = { figure: '#660000', ground: '#000066' }
export const pureKeys: Keys = { figure: '#ff0000', ground: '#0000ff' }

/** How the patient looks at the dots. */
interface View {
  precision: number
  outwards: boolean
  halves: boolean
  onDarkPage: boolean
}

/** If each eye has a half of the screen, all dots are red: colours needn't part the eyes. */
function eyeColours({ halves, onDarkPage }: View): Record<Eye, string> {
  if (halves) return { left: eyeRed, right: eyeRed }
  return onDarkPage ? onDarkMagenta : onMagenta
}

/**
 * Random dots: a plain image, and one whose dots are shifted, those of the figure further than the others. Neither
 * image alone shows the figure. The shifted one is for the left eye if the eyes turn inwards, else for the right eye.
 */
export function dotField(rules: DotRules, shape: ImageData, view: View, hScale: (length: number) => number) {
  const { pitch, empty, shifts, keys, elsewhere } = rules
  const [figureX, figureY, groundX, groundY] = shifts[view.precision - 1] ?? shifts[0]
  const plain: Point[] = []
  const shifted: Point[] = []
  for (let left = 0; left < shape.width; left += pitch) {
    for (let top = 0; top < shape.height; top += pitch) {
      const jitter = Math.random() > empty ? Math.floor(3 * Math.random()) : 0
      if (!jitter) continue
      const dot = (x: number, y: number) => ({ x: hScale(left + jitter + x), y: hScale(top + jitter + y) })
      const colour = colourAt(shape, left, top)
      const isKey = colour === keys.figure || colour === keys.ground
      if (isKey || (elsewhere && colour !== '#000000')) plain.push(dot(0, 0))
      if (colour === keys.figure) shifted.push(dot(figureX, figureY))
      else if (colour === keys.ground) shifted.push(dot(groundX, groundY))
      else if (elsewhere === 'both') shifted.push(dot(0, 0))
    }
  }
  const colours = eyeColours(view)
  const [left, right] = view.outwards ? [plain, shifted] : [shifted, plain]
  return { left: { colour: colours.left, places: left }, right: { colour: colours.right, places: right } }
}

/** Undefined where the picture isn't opaque. */
function colourAt({ data, width }: ImageData, x: number, y: number) {
  const at = 4 * (y * width + x)
  if (data[at + 3] < 255) return
  return `#${[...data.subarray(at, at + 3)].map(part => part.toString(16).padStart(2, '0')).join('')}`
}
