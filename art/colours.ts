/** Prefer these to colours of your own, so that all pictures go well together. */
export const colours = {
  yellow: '#ffcd2e',
  orange: '#ff9a2e',
  red: '#ff5a4f',
  pink: '#ff8fb8',
  purple: '#9a6bff',
  blue: '#2f8fff',
  sky: '#7fd0ff',
  teal: '#1fc7b6',
  green: '#38bb54',
  lime: '#a3dc4a',
  brown: '#a8682f',
  wood: '#d99a55',
  cream: '#fff6df',
  grey: '#9aa3b5',
  ink: '#3b2a52',
  white: '#ffffff',
}

/** Through red/blue glasses one eye alone sees art in one of these colours, on a black, magenta or white page. */
export { eyeBlue, eyeRed } from '../player/stage/glasses.ts'

/** The three parts of a "#rrggbb" colour, 0 to 255. */
export const parts = (colour: string) => [1, 3, 5].map(at => Number.parseInt(colour.slice(at, at + 2), 16))

/** Mixes a colour with white if `by` is above 0, with a dark violet if it's below. */
export function shade(colour: string, by: number) {
  const other = parts(by > 0 ? '#ffffff' : '#2a1a44')
  const mixed = parts(colour).map((part, k) => Math.round(part + (other[k] - part) * Math.abs(by)))
  return `#${mixed.map(part => part.toString(16).padStart(2, '0')).join('')}`
}
