import type { LMVGame } from '../../../core/game.ts'
import { eyeCyan, onBlack, onMagenta } from '../../../stage/glasses.ts'
import type { DotRules } from './field.ts'

type Scales = Pick<LMVGame, 'hScale' | 'mScale'>
/** Depths get finer with the precision, from 1 to 5. */
export type Rules = (game: Scales, precision: number) => DotRules

const HERE = { x: 0, y: 0 }
const inPixels = (length: number) => length
/** In layer pixels. Some rules scale it once more with `toPixels`: that's intended, and sets how hard a level is. */
const depthOf = (game: Scales, precision: number) => game.mScale(6 - precision)

/** Colours that part the eyes on a black page. */
const redAndCyan = {
  colours: { left: eyeCyan, right: onBlack.right, halves: eyeCyan },
  blend: 'lighten',
} as const

export const wideFlicker: Rules = (game, precision) => ({
  cells: 80,
  pitch: 5,
  density: 0.2,
  jitter: [0],
  plain: HERE,
  shifted: { x: 1 / 0.131, y: 1 / 0.131 },
  depth: depthOf(game, precision),
  toPixels: length => game.hScale(length),
  shiftedFor: { glasses: 'left', halves: 'left' },
  figure: 'black',
  bare: 'plain',
  dot: { width: game.hScale(3), height: game.hScale(3) },
  ...redAndCyan,
})

/** By precision, in design pixels. */
const fineDots = [
  { pitch: 5, width: 1.4 },
  { pitch: 6, width: 1.3 },
  { pitch: 7, width: 1.2 },
  { pitch: 8, width: 1.1 },
  { pitch: 8, width: 1 },
]

/** Fine dots in a square, one eye's further `down` than the other's. `side` and `down` are in design pixels. */
export const fineFlicker =
  (side: number, down: number): Rules =>
  (game, precision) => {
    const { pitch, width } = fineDots[precision - 1]
    return {
      cells: Math.round(game.hScale(side) / game.hScale(pitch)),
      pitch: game.hScale(pitch),
      density: 0.2,
      jitter: [0],
      plain: HERE,
      shifted: { x: 0, y: game.hScale(down) },
      depth: depthOf(game, precision),
      toPixels: inPixels,
      shiftedFor: { glasses: 'left', halves: 'left' },
      figure: 'black',
      // When the layer is scaled to the screen, dots 1 pixel wide get uneven, and show the figure to one eye alone.
      dot: { width: Math.max(game.hScale(width), 2), squeezed: 5, height: game.hScale(2) },
      ...redAndCyan,
    }
  }

/** On a magenta page, where dark dots stand out. */
export const stillOnMagenta: Rules = (game, precision) => ({
  cells: 40,
  pitch: 10,
  density: 0.8,
  jitter: [1, 2, 3, 4],
  plain: { x: -0.5 / 0.131, y: 0 },
  shifted: HERE,
  depth: (depthOf(game, precision) + 0.25 / 0.131) / 3,
  toPixels: length => game.hScale(length),
  shiftedFor: { glasses: 'left', halves: 'right' },
  figure: 'red',
  bare: 'plain',
  dot: { width: game.hScale(6), height: game.hScale(6), isRound: true },
  colours: { ...onMagenta, halves: onMagenta.left },
  blend: 'darken',
})

/** Dots in a white square of this `side`, in design pixels. */
export const stillOnWhite =
  (side: number): Rules =>
  (game, precision) => {
    const depth = depthOf(game, precision)
    const pitch = game.hScale(6)
    const diameter = 2 * game.hScale(3)
    return {
      cells: Math.ceil(game.hScale(side) / pitch),
      pitch,
      density: (precision < 3 ? 0.4 : 0.5) * 0.75,
      jitter: [1, 2, 3],
      plain: HERE,
      shifted: { x: 0, y: depth },
      depth,
      toPixels: inPixels,
      shiftedFor: { glasses: 'left', halves: 'left' },
      figure: 'black',
      bare: 'both',
      dot: { width: diameter, height: diameter, isRound: true },
      colours: { left: onMagenta.left, right: eyeCyan, halves: onMagenta.left },
      // Dots for the two eyes overlap: one that hid a part of another would show the figure to one eye alone.
      blend: 'darken',
    }
  }
