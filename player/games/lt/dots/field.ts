import { LMVHelper } from '../../../core/helper.ts'
import type { Eye, Point } from '../../../stage/actor.ts'

/** The colours of the figures in their pictures; any other is ground. */
type Key = 'black' | 'red'

/** How dots hide a figure. Unless `bare` says otherwise, a cell of the grid has a dot for each eye, or none. */
export interface DotRules {
  /** How many cells a row has. */
  cells: number
  /** From one cell to the next. */
  pitch: number
  /** Share of the cells that have dots. */
  density: number
  /** Lengths of which chance picks one for each cell, to move its dots to the right and down. */
  jitter: readonly number[]
  /** Where a dot lies in its cell: `plain` for one eye, `shifted` for the other. */
  plain: Point
  shifted: Point
  /** How much further right `shifted` dots lie within the figure than outside it. */
  depth: number
  /** Turns a length into layer pixels. It may round, so lengths are added up first. */
  toPixels: (length: number) => number
  /** The eye that sees the `shifted` dots, through red/blue glasses and with halves. */
  shiftedFor: { glasses: Eye; halves: Eye }
  figure: Key
  /** Dots that are left out where the picture has the other colour: red if `figure` is black, black if it's red. */
  bare?: 'plain' | 'both'
  /** In layer pixels. `squeezed` replaces `width` where dots are squeezed into halves. */
  dot: { width: number; squeezed?: number; height: number; isRound?: boolean }
  colours: { left: string; right: string; halves: string }
  /** How the dots of both eyes mix. */
  blend: GlobalCompositeOperation
}

/** The top left corners of the dots, in layer pixels. */
export type Dots = Record<Eye, Point[]>

/** By how much the dots of each cell are moved; undefined for a cell without dots. */
export type Grid = (number | undefined)[]

export const fill = ({ cells, density, jitter }: DotRules): Grid =>
  Array.from({ length: cells * cells }, () => (Math.random() < density ? LMVHelper.pick(jitter) : undefined))

/** Gives each eye dots in places of its own, so that only both eyes together find the figure. */
export function hide(picture: ImageData, rules: DotRules, halves: boolean, grid = fill(rules)): Dots {
  const { cells, pitch, plain, shifted, depth, toPixels, shiftedFor, figure, bare } = rules
  const dots = { plain: [] as Point[], shifted: [] as Point[] }
  for (const [cell, moved] of grid.entries()) {
    if (moved === undefined) continue
    const [x, y] = [pitch * Math.floor(cell / cells), pitch * (cell % cells)]
    const place = (by: Point, further = 0) => ({
      x: toPixels(x + moved + by.x + further),
      y: toPixels(y + moved + by.y),
    })
    const key = keyAt(picture, toPixels(x), toPixels(y))
    const isBare = bare && key && key !== figure
    if (!isBare) dots.plain.push(place(plain))
    if (!isBare || bare === 'plain') dots.shifted.push(place(shifted, key === figure ? depth : 0))
  }
  const eye = shiftedFor[halves ? 'halves' : 'glasses']
  return eye === 'left' ? { left: dots.shifted, right: dots.plain } : { left: dots.plain, right: dots.shifted }
}

function keyAt({ data, width }: ImageData, x: number, y: number): Key | undefined {
  const [red, green, blue, opacity] = data.subarray(4 * (y * width + x))
  if (green || blue || opacity < 255) return
  if (red === 0) return 'black'
  if (red === 255) return 'red'
}
