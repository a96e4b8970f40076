import type { Mode } from '../../test/show-pattern.ts'
import type { PatternParameters } from '../core/lmv.ts'

export type Point = [x: number, y: number]

/** How a pattern must look and move on a layer of 1366 × 768. Each pattern needs a row in `table`. */
export interface Row {
  /** Values that differ from the pattern's example, in the prescription and in its section. */
  parameters?: PatternParameters
  section?: PatternParameters
  /** Degrees by which the figure stands turned. The row's points and lengths are measured along its axes. */
  angle?: number
  /** Where the figure begins, from the middle of the layer; else it begins in the middle. */
  corner?: Point
  /** Where the figure's first colour is when a section begins, from `corner`; `b` and `c` have the next two colours. */
  a: Point
  b: Point
  c?: Point
  /** The colours at `a`, `b` and `c` if the section has black, white and grey. By default they come in this order. */
  fine?: string
  /** Milliseconds after which the colours show at their points, if not at once. */
  appears?: number
  /** Pixels after which the figure repeats itself, across and down. */
  repeats?: Point
  moves: Motion
  /** The next section takes over on time, or with the figure's next change. Left out if both sections look the same. */
  sectionEnds?: 'on time' | 'with a change'
  /** The colours at `a`, `b` and `c` in simultaneous-vision training. */
  parts: Parting
  /** Soft figures have all shades between their colours, others nothing but these. */
  soft?: boolean
}

type Motion =
  /** Pixels a second along the figure's axes. */
  | { drift: Point }
  /** Degrees a second, clockwise. */
  | { turn: number }
  /** Milliseconds from one image to the next. `parted` replaces `swap` in simultaneous-vision training. */
  | { swap: number; parted?: number }
  /** All other motions: `shows` has the colours at `a`, `b` and `c`, `after` milliseconds into fine stimulation. */
  | { after: number; shows: string }

/**
 * For each mode the colours at a row's points `a`, `b` and `c`, if the prescription has black, red and blue. "|" stands
 * between the halves. "-" is the magenta ground, at a point or in a whole half. After ">" come the colours that show
 * from the first swap on.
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

/** For figures that are drawn across the whole layer, even if each eye has a half of it. */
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

const plainThree: Parting = {
  glasses: 'red blue black',
  'glasses-left-weak': 'black red red',
  'glasses-right-weak': 'black blue blue',
  halves: 'red blue black',
  'halves-left-weak': 'black red red',
  'halves-right-weak': 'black blue blue',
}

/** The same colours in all modes. */
const alike = (colours: string): Parting => ({
  glasses: colours,
  'glasses-left-weak': colours,
  'glasses-right-weak': colours,
  halves: colours,
  'halves-left-weak': colours,
  'halves-right-weak': colours,
})

/** Where figures as large as the layer begin, from its middle. */
const layerCorner: Point = [-683, -384]
/** Left upper corner of figures that reach a layer's width to every side, counted from the layer's middle. */
const farCorner: Point = [-1366, -1366]

const checkers = { a: [20, 10], b: [60, 10], repeats: [80, 40] } satisfies Partial<Row>
// Two bars repeat themselves after 80 pixels; three, as in some simultaneous-vision training, after 120. 240 fits both.
const bars = { a: [20, 0], b: [60, 0], repeats: [240, 0] } satisfies Partial<Row>
const ramps = { a: [0, 0], b: [40, 0], repeats: [80, 0], soft: true } satisfies Partial<Row>
const shadedCells = { a: [24, 0], b: [24, 24], repeats: [96, 48], soft: true } satisfies Partial<Row>
const stairs = { a: [5, 5], b: [15, 5], repeats: [60, 60] } satisfies Partial<Row>
const dashes = { angle: 45, corner: layerCorner, a: [10, 5], b: [10, 19], repeats: [40, 28] } satisfies Partial<Row>
const circles = {
  angle: 45,
  corner: [-384, -384],
  a: [0, 20],
  b: [40, 20],
  c: [20, 0],
  repeats: [80, 80],
} satisfies Partial<Row>
const stars = { corner: layerCorner, a: [20, 20], b: [0, 0], repeats: [40, 40] } satisfies Partial<Row>
const targets = { a: [4, 4], b: [24, 24], repeats: [96, 80] } satisfies Partial<Row>
const blobs = { corner: layerCorner, a: [0, 0], b: [42, 42], repeats: [72, 72], soft: true } satisfies Partial<Row>
const spots = { corner: [-44, -44], a: [20, 20], b: [44, 44], repeats: [48, 48], soft: true } satisfies Partial<Row>
// `a` lies on a small tile, which covers the corner of a cell that has the colour of `b`.
const discBoard = { a: [30, 12], b: [40, 0], repeats: [80, 80] } satisfies Partial<Row>
// `b` lies in the seventh cell from the middle. If cells didn't shrink it would be the sixth.
const shrinkingCells = { a: [0, 0], b: [231, 0] } satisfies Partial<Row>

const rings = { a: [360, 0], b: [312, 0], c: [264, 0] } satisfies Partial<Row>
const nestedStars = { a: [0, -60], b: [0, -200] } satisfies Partial<Row>
// `a` lies in the middle of the first ray where it's bent most, `b` on its upper edge there.
const bentRay = { a: [133, 89], b: [133, 54], soft: true } satisfies Partial<Row>

const wheel = { frequency1: '400', frequency2: '40', spokewidthrate: '0.5', spokeamountrate: '160', flashtime: '0' }
// `a` lies on a spoke; `b` and `c` lie where two growing rings are after `appears` milliseconds.
const ringsWithSpokes: Omit<Row, 'parameters'> = {
  a: [76, 0],
  b: [109, 45],
  c: [70, 29],
  appears: 460,
  section: { color1: '#000000', color2: '#ffffff', color3: '#808080' },
  moves: { after: 572, shows: 'black grey white' },
  sectionEnds: 'on time',
  parts: alike('black white grey'),
}
const bandedRings: Omit<Row, 'parameters'> = {
  a: [300, 100],
  b: [118, 0],
  c: [70, 29],
  appears: 460,
  moves: { after: 572, shows: 'black grey grey' },
  sectionEnds: 'on time',
  parts: plainThree,
}
const flashingSpokes: Omit<Row, 'parameters'> = {
  a: [100, 0],
  b: [92, 38],
  moves: { after: 500, shows: 'black white' },
  sectionEnds: 'on time',
  parts: plain,
}
// Where a drifting wheel begins: in these tests chance always picks the middle.
const boxMiddle: Point = [-43, 96]

const patch = { baborW: '4', baborH: '4', baborBC: '2', baborFX: '0', baborXW: '3', baborZF: '1', frequency2: '30' }
// The points `a` and `b` lie in the sixth patch of the fourth row.
const patches = { corner: [-83, -24], a: [45, 60], b: [75, 60], soft: true } satisfies Partial<Row>
// `a` and `b` lie in the left column of the strip that begins in the middle of the layer. In the 125 ms of `after`
// half a wavelength passes them, so they swap their colours.
const ninthRow: Omit<Row, 'parameters' | 'parts'> = {
  corner: [0, 84],
  a: [147, 0],
  b: [132, 0],
  moves: { after: 125, shows: 'white black' },
  sectionEnds: 'on time',
  soft: true,
}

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

  dqjccj_qh: {
    ...stairs,
    parameters: { frequency1: '6', frequency2: '10', smallsize: '0' },
    moves: { swap: 1000 / 6 },
    sectionEnds: 'on time',
    parts: eachEyeSwapped,
  },
  dqjccj_sh: {
    ...stairs,
    parameters: { frequency1: '0.7', frequency2: '10', smallsize: '0' },
    moves: { swap: 875, parted: 1000 / 0.7 },
    sectionEnds: 'on time',
    parts: eachEyeSwapped,
  },
  dqjccj_xz: {
    ...stairs,
    parameters: { frequency1: '60', frequency2: '10', smallsize: '0' },
    moves: { turn: 48 },
    sectionEnds: 'on time',
    parts: eachEye,
  },

  htckcj_qh: {
    ...dashes,
    parameters: { frequency1: '0.3', frequency2: '20' },
    moves: { swap: 375 },
    sectionEnds: 'on time',
    parts: eachEyeSwapped,
  },
  htckcj_sh: {
    ...dashes,
    parameters: { frequency1: '0.3', frequency2: '20' },
    corner: [-663, -384],
    moves: { swap: 375 },
    sectionEnds: 'with a change',
    parts: eachEyeSwapped,
  },
  htckcj_xz: {
    ...dashes,
    parameters: { frequency1: '2', frequency2: '20' },
    moves: { turn: 48 },
    sectionEnds: 'on time',
    parts: eachEye,
  },

  pcbcj_qh: {
    ...circles,
    parameters: { frequency1: '0.3', frequency2: '40' },
    moves: { swap: 375 },
    sectionEnds: 'on time',
    parts: {
      glasses: 'red blue black > blue red black',
      'glasses-left-weak': 'black red red > red black red',
      'glasses-right-weak': 'black blue blue > blue black blue',
      halves: 'red blue black > blue red black',
      'halves-left-weak': 'black red red > red black red',
      'halves-right-weak': 'black blue blue > blue black blue',
    },
  },
  pcbcj_sh: {
    ...circles,
    parameters: { frequency1: '0.3', frequency2: '40' },
    moves: { swap: 375 },
    sectionEnds: 'with a change',
    parts: plainThree,
  },
  pcbcj_xz: {
    ...circles,
    parameters: { frequency1: '2', frequency2: '40' },
    moves: { turn: 48 },
    sectionEnds: 'on time',
    parts: plainThree,
  },

  sjhcj_qh: {
    ...stars,
    parameters: { frequency1: '0.3', frequency2: '40' },
    moves: { swap: 375 },
    sectionEnds: 'on time',
    parts: eachEyeSwapped,
  },
  sjhcj_sh: {
    ...stars,
    parameters: { frequency1: '0.3', frequency2: '40' },
    moves: { swap: 375 },
    sectionEnds: 'with a change',
    parts: eachEyeSwapped,
  },
  sjhcj_xz: {
    ...stars,
    parameters: { frequency1: '2', frequency2: '40' },
    corner: [-1366, -768],
    moves: { turn: 48 },
    sectionEnds: 'on time',
    parts: eachEye,
  },

  xybcj_py: {
    ...targets,
    parameters: { frequency1: '48', frequency2: '48*40' },
    section: { direction: '45' },
    corner: farCorner,
    moves: { drift: [60, -60] },
    sectionEnds: 'on time',
    parts: eachEye,
  },
  xybcj_qh: {
    ...targets,
    parameters: { frequency1: '6', frequency2: '48*40' },
    corner: farCorner,
    moves: { swap: 1000 / 6 },
    sectionEnds: 'on time',
    parts: eachEyeSwapped,
  },
  xybcj_sh: {
    ...targets,
    parameters: { frequency1: '0.7', frequency2: '48*40', shape: 'c' },
    corner: layerCorner,
    moves: { swap: 875, parted: 1000 / 0.7 },
    sectionEnds: 'with a change',
    parts: eachEyeSwapped,
  },
  xybcj_xz: {
    ...targets,
    parameters: { frequency1: '60', frequency2: '48*40' },
    corner: layerCorner,
    moves: { turn: 48 },
    sectionEnds: 'on time',
    parts: eachEye,
  },

  zxgbcj_py: {
    ...blobs,
    parameters: { frequency1: '60', frequency2: '40', diameterratio: '0.8' },
    section: { direction: '135' },
    moves: { drift: [-60, -60] },
    sectionEnds: 'on time',
    parts: plain,
  },
  zxgbcj_qh: {
    ...blobs,
    parameters: { frequency1: '6', frequency2: '40', diameterratio: '0.8' },
    moves: { swap: 1000 / 6 },
    sectionEnds: 'with a change',
    parts: plainSwapped,
  },
  zxgbcj_sh: {
    ...blobs,
    parameters: { frequency1: '0.3', frequency2: '40', diameterratio: '0.8' },
    moves: { swap: 375 },
    sectionEnds: 'with a change',
    parts: plain,
  },
  zxgbcj_xz: {
    ...blobs,
    parameters: { frequency1: '60', frequency2: '40', diameterratio: '0.8' },
    corner: [-1366, -768],
    moves: { turn: 48 },
    sectionEnds: 'on time',
    parts: plain,
  },

  zxgscj_py: {
    ...spots,
    parameters: { frequency1: '75', frequency2: '40', space: '8' },
    section: { direction: '30' },
    angle: 30,
    corner: [-1366, -768],
    moves: { drift: [-75, 0] },
    sectionEnds: 'on time',
    parts: plain,
  },
  zxgscj_qh: {
    ...spots,
    parameters: { frequency1: '6', frequency2: '40', space: '8' },
    moves: { swap: 1000 / 6 },
    sectionEnds: 'with a change',
    parts: plainSwapped,
  },
  zxgscj_sh: {
    ...spots,
    parameters: { frequency1: '1', frequency2: '40', space: '8' },
    moves: { swap: 1250 },
    sectionEnds: 'with a change',
    parts: plain,
  },
  zxgscj_xz: {
    ...spots,
    parameters: { frequency1: '60', frequency2: '40', space: '8' },
    section: { direction: 'L' },
    moves: { turn: -48 },
    sectionEnds: 'on time',
    parts: plain,
  },

  qpgfkspcj_qh: {
    ...discBoard,
    parameters: { frequency1: '6', frequency2: '40', smalldiameter: '4' },
    moves: { swap: 1000 / 6 },
    sectionEnds: 'with a change',
    parts: eachEyeSwapped,
  },
  qpgfkspcj_sh: {
    ...discBoard,
    parameters: { frequency1: '0.7', frequency2: '40', smalldiameter: '4' },
    moves: { swap: 875, parted: 1000 / 0.7 },
    sectionEnds: 'with a change',
    parts: eachEyeSwapped,
  },
  qpgfkspcj_xz: {
    ...discBoard,
    parameters: { frequency1: '60', frequency2: '40', smalldiameter: '4' },
    section: { direction: 'L' },
    moves: { turn: -48 },
    sectionEnds: 'on time',
    parts: eachEye,
  },

  qpgykspcj_qh: {
    ...discBoard,
    parameters: { frequency1: '6', frequency2: '40', smalldiameter: '4' },
    moves: { swap: 1000 / 6 },
    sectionEnds: 'with a change',
    parts: eachEyeSwapped,
  },
  qpgykspcj_sh: {
    ...discBoard,
    parameters: { frequency1: '0.7', frequency2: '40', smalldiameter: '4' },
    moves: { swap: 875, parted: 1000 / 0.7 },
    sectionEnds: 'with a change',
    parts: eachEyeSwapped,
  },
  qpgykspcj_xz: {
    ...discBoard,
    parameters: { frequency1: '60', frequency2: '40', smalldiameter: '4' },
    section: { direction: 'r' },
    moves: { turn: 48 },
    sectionEnds: 'on time',
    parts: eachEye,
  },

  wxxmcj_qh: {
    // `a` lies in the middle of the middle cell, `b` in a square in the cell's corner.
    a: [0, 0],
    b: [9, 9],
    parameters: { frequency1: '6', frequency2: '30' },
    moves: { swap: 1000 / 6 },
    sectionEnds: 'with a change',
    parts: eachEyeSwapped,
  },
  wxxmcj_sh: {
    ...shrinkingCells,
    parameters: { frequency1: '0.7', frequency2: '40', decrement: '2' },
    moves: { swap: 875, parted: 1000 / 0.7 },
    sectionEnds: 'with a change',
    parts: eachEyeSwapped,
  },
  wxxmcj_xz: {
    ...shrinkingCells,
    parameters: { frequency1: '60', frequency2: '40', decrement: '2' },
    section: { direction: 'r' },
    moves: { turn: 48 },
    sectionEnds: 'on time',
    parts: eachEye,
  },

  lmvgs_xz: {
    a: [0, 30],
    b: [0, -30],
    parameters: { frequency1: '100', frequency2: '40' },
    section: { direction: 'r' },
    moves: { turn: 80 },
    sectionEnds: 'on time',
    parts: eachEye,
  },

  fbtxy_wft: {
    ...rings,
    parameters: { frequency1: '80', frequency2: '48' },
    section: { direction: 'A' },
    fine: 'black white black',
    moves: { after: 660, shows: 'white black white' },
    sectionEnds: 'on time',
    parts: { ...threeBars, halves: 'red black black | black blue black' },
  },
  fbtxy_yft: {
    // `a` and `b` lie on two rings, `c` on a bar.
    a: [255, 255],
    b: [221, 221],
    c: [100, 0],
    parameters: { beltsize: '48', linecount: '4', linewidth: '24', linerate: '30' },
    section: { direction: 'a', rate: '150' },
    fine: 'black red blue',
    moves: { after: 660, shows: 'red black black' },
    parts: {
      glasses: 'black red blue',
      'glasses-left-weak': 'red black black',
      'glasses-right-weak': 'blue black black',
      halves: 'black red black | - - blue',
      'halves-left-weak': 'red black black | -',
      'halves-right-weak': '- | blue black black',
    },
  },

  lpgcj_lxxx: {
    // `a` and `b` lie between the wedges of two rings, `c` on a wedge.
    a: [113, 41],
    b: [248, 90],
    c: [120, 10],
    parameters: { frequency1: '150', frequency2: '48*20', widthratio: '1', angleratio: '0.5', differ: '0' },
    section: { direction: 'a' },
    fine: 'black white white',
    moves: { after: 660, shows: 'white black black' },
    sectionEnds: 'on time',
    parts: { ...threeBars, halves: 'red - black | - blue black' },
  },
  lpgcj_qh: {
    a: [348, 93],
    b: [254, 254],
    parameters: { frequency1: '6', frequency2: '48*30', differ: '0' },
    moves: { swap: 1000 / 6 },
    sectionEnds: 'with a change',
    parts: eachEyeSwapped,
  },
  lpgcj_sh: {
    // `a` and `b` lie in the second ring. Without the parameter `differ` each would have the other's colour.
    a: [146, 275],
    b: [265, 165],
    parameters: { frequency1: '0.7', frequency2: '48*30', differ: '5' },
    moves: { swap: 875, parted: 1000 / 0.7 },
    sectionEnds: 'with a change',
    parts: { ...eachEyeSwapped, halves: 'red - | - red > - red | red -' },
  },
  lpgcj_xz: {
    a: [295, 52],
    b: [272, 127],
    parameters: { frequency1: '60', frequency2: '48*20', widthratio: '1.5', angleratio: '0.5', differ: '5' },
    section: { direction: 'L' },
    moves: { turn: -48 },
    sectionEnds: 'on time',
    parts: eachEye,
  },

  txwjcj_lxxx: {
    a: [0, -15],
    b: [0, -70],
    c: [0, -170],
    parameters: { frequency1: '10' },
    section: { direction: 'a' },
    fine: 'black white black',
    // Nine stars take black and white by turns. So the last and the first, side by side by then, are both black.
    moves: { after: 620, shows: 'black black white' },
    sectionEnds: 'on time',
    parts: {
      glasses: 'blue red black',
      'glasses-left-weak': 'black red black',
      'glasses-right-weak': 'black blue black',
      halves: 'red black black | black black red',
      'halves-left-weak': 'black red black | -',
      'halves-right-weak': '- | black blue black',
    },
  },
  txwjcj_qh: {
    ...nestedStars,
    parameters: { frequency1: '6', frequency2: '60', ration: '1' },
    moves: { swap: 1000 / 6 },
    sectionEnds: 'with a change',
    parts: eachEyeSwapped,
  },
  txwjcj_sh: {
    ...nestedStars,
    parameters: { frequency1: '0.7', frequency2: '60', ration: '1' },
    // The first image stays twice as long as the later ones.
    moves: { swap: 2 * 875, parted: 2000 / 0.7 },
    sectionEnds: 'with a change',
    parts: eachEyeSwapped,
  },
  txwjcj_xz: {
    ...nestedStars,
    parameters: { frequency1: '60', frequency2: '60', ration: '1' },
    section: { direction: 'r' },
    moves: { turn: 48 },
    sectionEnds: 'on time',
    parts: eachEye,
  },

  zxtxy: {
    a: [204, 0],
    b: [200, 0],
    parameters: { frequency1: '13', frequency2: '8' },
    section: { direction: 'a' },
    appears: 120,
    moves: { after: 970, shows: 'white black' },
    sectionEnds: 'with a change',
    parts: plain,
    soft: true,
  },

  zxbcj_qh: {
    ...bentRay,
    parameters: { frequency1: '6', frequency2: '30', twistdegree: '4', twistdirection: 'r' },
    moves: { swap: 1000 / 6 },
    sectionEnds: 'with a change',
    parts: plainSwapped,
  },
  zxbcj_sh: {
    ...bentRay,
    a: [133, -87],
    b: [133, -52],
    parameters: { frequency1: '1', frequency2: '30', twistdegree: '4', twistdirection: 'l' },
    moves: { swap: 1250 },
    sectionEnds: 'with a change',
    parts: plain,
  },
  zxbcj_xz: {
    ...bentRay,
    parameters: { frequency1: '60', frequency2: '30', twistdegree: '4', twistdirection: 'r' },
    section: { direction: 'L' },
    moves: { turn: -48 },
    sectionEnds: 'on time',
    parts: plain,
  },

  hx1: { ...ringsWithSpokes, parameters: wheel },
  hx2: { ...bandedRings, parameters: wheel },
  hx3: { ...flashingSpokes, parameters: wheel },
  hx4: { ...ringsWithSpokes, parameters: { ...wheel, movetime: '9' } },
  hx5: { ...bandedRings, parameters: { ...wheel, movetime: '9' } },
  hx6: { ...flashingSpokes, parameters: { ...wheel, movetime: '9' } },
  hx7: { ...ringsWithSpokes, parameters: { ...wheel, movespeed: '0' }, corner: boxMiddle },
  hx8: { ...bandedRings, parameters: { ...wheel, movespeed: '0' }, corner: boxMiddle },
  hx9: { ...flashingSpokes, parameters: { ...wheel, movespeed: '0' }, corner: boxMiddle },

  gabor1_py: {
    a: [-563, 0],
    b: [-623, 0],
    parameters: { frequency1: '10', baborBC: '120', baborXW: '0', baborFX: '0', color1: '#000000', color2: '#ff0000' },
    section: { direction: '0' },
    fine: 'black red',
    moves: { after: 250, shows: 'red black' },
    parts: alike('black red'),
    soft: true,
  },
  gabor1_qh: {
    ...patches,
    parameters: { ...patch, frequency1: '1' },
    moves: { swap: 1250 },
    sectionEnds: 'with a change',
    parts: plainSwapped,
  },
  gabor1_sh: {
    ...patches,
    parameters: { ...patch, frequency1: '1' },
    moves: { swap: 1250 },
    sectionEnds: 'with a change',
    parts: plain,
  },
  gabor1_xz: {
    ...patches,
    parameters: { ...patch, frequency1: '5' },
    section: { direction: '1' },
    moves: { turn: -120 },
    sectionEnds: 'on time',
    parts: plain,
  },
  gabor2_py: {
    ...patches,
    parameters: { ...patch, frequency1: '5' },
    section: { direction: '30' },
    angle: 30,
    corner: [-46, -46],
    moves: { drift: [-120, 0] },
    sectionEnds: 'on time',
    parts: plain,
  },
  gabor3_py: {
    ...ninthRow,
    parameters: { ...patch, frequency1: '5', baborBC: '1', baborXW: '0' },
    parts: plain,
  },
  gabor4_py: {
    ...ninthRow,
    // `a` and `b` lie in the ninth row, whose stripes are shifted by 240 degrees: `baborXW` adds 120 for a full turn.
    parameters: { ...patch, frequency1: '5', baborBC: '1', baborXW: '4' },
    parts: plain,
  },
  gabor5_py: {
    ...ninthRow,
    corner: [0, 132],
    a: [60, 0],
    b: [45, 0],
    // `a` and `b` lie in the ninth row, whose stripes are shifted by -260 degrees: `baborXW` adds 260 to undo that.
    parameters: {
      ...patch,
      frequency1: '5',
      frequency2: '10',
      baborW: '12',
      baborH: '12',
      baborBC: '3',
      baborXW: '26',
    },
    parts: plain,
  },
}
