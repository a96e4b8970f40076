import type { Mode } from '../../test/show-pattern.ts'
import type { PatternParameters } from '../core/lmv.ts'

export type Point = [x: number, y: number]

/** What a pattern must show on a layer of 1366 × 768. Add a row for each new one. */
export interface Row {
  /** What differs from the pattern's example, in the prescription and in its section. */
  parameters?: PatternParameters
  section?: PatternParameters
  /** Degrees by which the figure stands turned. What follows is measured along its axes. */
  angle?: number
  /** Where the figure begins, from the middle of the layer; else it begins in the middle. */
  corner?: Point
  /** Where its colours show from there, when a section begins. */
  a: Point
  b: Point
  c?: Point
  /** What shows there when the section's colours are black, white and grey: these, unless told otherwise. */
  fine?: string
  /** After how many pixels it repeats itself, across and down. */
  repeats?: Point
  moves: Motion
  sectionEnds: 'on time' | 'with a change'
  /** What shows at these points in simultaneous-vision training. */
  parts: Parting
  /** Soft figures have all shades between their colours, others nothing but these. */
  soft?: boolean
}

type Motion =
  /** Pixels a second along the figure's axes. */
  | { drift: Point }
  /** Degrees a second, clockwise. */
  | { turn: number }
  /** Milliseconds from one image to the next, and in simultaneous-vision training if that differs. */
  | { swap: number; parted?: number }
  /** Anything else: what its points show so many milliseconds later, in fine stimulation. */
  | { after: number; shows: string }

/**
 * The prescription's colours are black, red and blue. "|" stands between the halves, "-" is an empty half. What follows
 * ">" shows after the first swap; without it the same image stays.
 */
type Parting = Record<Exclude<Mode, 'fine'>, string>

const eachEye: Parting = {
  glasses: 'red blue',
  'glasses-left-weak': 'black red',
  'glasses-right-weak': 'black blue',
  halves: 'red black | black red',
  'halves-left-weak': 'black red | -',
  'halves-right-weak': '- | black blue',
}

const eachEyeSwapped: Parting = {
  glasses: 'red blue > blue red',
  'glasses-left-weak': 'black red > red black',
  'glasses-right-weak': 'black blue > blue black',
  halves: 'red black | black red > black red | red black',
  'halves-left-weak': 'black red | - > red black | -',
  'halves-right-weak': '- | black blue > - | blue black',
}

const threeBars: Parting = {
  glasses: 'red blue black',
  'glasses-left-weak': 'black red red',
  'glasses-right-weak': 'black blue blue',
  halves: 'red black black | black black red',
  'halves-left-weak': 'black red red | -',
  'halves-right-weak': '- | black blue blue',
}

/** Figures that have no halves. */
const plain: Parting = {
  glasses: 'red blue',
  'glasses-left-weak': 'black red',
  'glasses-right-weak': 'black blue',
  halves: 'red blue',
  'halves-left-weak': 'black red',
  'halves-right-weak': 'black blue',
}

const plainSwapped: Parting = {
  glasses: 'red blue > blue red',
  'glasses-left-weak': 'black red > red black',
  'glasses-right-weak': 'black blue > blue black',
  halves: 'red blue > blue red',
  'halves-left-weak': 'black red > red black',
  'halves-right-weak': 'black blue > blue black',
}

/** Where figures begin that are as large as the layer, and twice as large in both directions. */
const layerCorner: Point = [-683, -384]
const farCorner: Point = [-1366, -1366]

const checkers = { a: [20, 10], b: [60, 10], repeats: [80, 40] } satisfies Partial<Row>
// In simultaneous-vision training some have a third bar, so that they repeat themselves after 120 pixels, else after 80.
const bars = { a: [20, 0], b: [60, 0], repeats: [240, 0] } satisfies Partial<Row>
const ramps = { a: [0, 0], b: [40, 0], repeats: [80, 0], soft: true } satisfies Partial<Row>
const shadedCells = { a: [24, 0], b: [24, 24], repeats: [96, 48], soft: true } satisfies Partial<Row>

export const table: Record<string, Row> = {
  fbqpg_py: {
    ...checkers,
    parameters: { frequency1: '60', frequency2: '40*20' },
    section: { direction: '30' },
    angle: 30,
    corner: farCorner,
    moves: { drift: [-60, 0] },
    sectionEnds: 'on time',
    parts: eachEye,
  },
  fbqpg_qh: {
    ...checkers,
    parameters: { frequency1: '6', frequency2: '40*20' },
    section: { direction: '30' },
    angle: 30,
    corner: farCorner,
    moves: { swap: 1000 / 6 },
    sectionEnds: 'with a change',
    parts: eachEyeSwapped,
  },
  fbqpg_sh: {
    ...checkers,
    parameters: { frequency1: '6', frequency2: '40*20' },
    section: { direction: '30' },
    angle: 30,
    corner: farCorner,
    moves: { swap: 1000 / 6 },
    sectionEnds: 'with a change',
    parts: { ...eachEyeSwapped, glasses: 'black red > black blue', halves: 'black red | - > - | black red' },
  },
  fbqpg_xz: {
    ...checkers,
    parameters: { frequency1: '60', frequency2: '40*20' },
    section: { direction: 'L' },
    corner: layerCorner,
    moves: { turn: -60 },
    sectionEnds: 'on time',
    parts: eachEye,
  },

  fbts_py: {
    ...bars,
    parameters: { frequency1: '60', frequency2: '40' },
    section: { direction: '30' },
    angle: 30,
    corner: [-1366, 0],
    c: [100, 0],
    fine: 'black white black',
    moves: { drift: [-60, 0] },
    sectionEnds: 'on time',
    parts: threeBars,
  },
  fbts_qh: {
    ...bars,
    parameters: { frequency1: '6', frequency2: '40' },
    section: { direction: '30' },
    corner: [-1366, 0],
    moves: { swap: 1000 / 6 },
    sectionEnds: 'with a change',
    parts: eachEyeSwapped,
  },
  fbts_sh: {
    ...bars,
    parameters: { frequency1: '6', frequency2: '40' },
    corner: [-1366, 0],
    moves: { swap: 1000 / 6 },
    sectionEnds: 'with a change',
    parts: { ...eachEyeSwapped, glasses: 'red black > blue black', halves: 'red black | - > - | red black' },
  },
  fbts_xz: {
    ...bars,
    parameters: { frequency1: '60', frequency2: '40' },
    section: { direction: 'r' },
    corner: [-683, 0],
    c: [100, 0],
    fine: 'black white black',
    moves: { turn: 60 },
    sectionEnds: 'on time',
    parts: threeBars,
  },

  zxts_py: {
    ...ramps,
    parameters: { frequency1: '60', frequency2: '40' },
    section: { direction: '60' },
    angle: 60,
    corner: [-1366, 0],
    moves: { drift: [-60, 0] },
    sectionEnds: 'on time',
    parts: plain,
  },
  zxts_qh: {
    ...ramps,
    parameters: { frequency1: '6', frequency2: '40' },
    section: { direction: '30' },
    angle: 30,
    corner: [-1366, 0],
    moves: { swap: 1000 / 6 },
    sectionEnds: 'with a change',
    parts: plainSwapped,
  },
  zxts_sh: {
    ...ramps,
    parameters: { frequency1: '5', frequency2: '40' },
    section: { direction: '30' },
    angle: 30,
    corner: [-1366, 0],
    moves: { swap: 160 },
    sectionEnds: 'with a change',
    parts: plain,
  },
  zxts_xz: {
    ...ramps,
    parameters: { frequency1: '60', frequency2: '40' },
    section: { direction: 'R' },
    corner: [-683, 0],
    moves: { turn: 60 },
    sectionEnds: 'on time',
    parts: plain,
  },

  zxdjtscj_py: {
    ...shadedCells,
    parameters: { frequency1: '60', frequency2: '48*48' },
    section: { direction: '45' },
    corner: farCorner,
    moves: { drift: [60, -60] },
    sectionEnds: 'on time',
    parts: plain,
  },
  zxdjtscj_qh: {
    ...shadedCells,
    parameters: { frequency1: '6', frequency2: '48*48' },
    corner: layerCorner,
    moves: { swap: 1000 / 6 },
    sectionEnds: 'on time',
    parts: plainSwapped,
  },
  zxdjtscj_sh: {
    ...shadedCells,
    parameters: { frequency1: '0.3', frequency2: '48*48' },
    corner: layerCorner,
    moves: { swap: 375 },
    sectionEnds: 'on time',
    parts: plain,
  },
  zxdjtscj_xz: {
    ...shadedCells,
    parameters: { frequency1: '60', frequency2: '48*48' },
    corner: [-1366, -768],
    moves: { turn: 48 },
    sectionEnds: 'on time',
    parts: plain,
  },
}
