import { LMV } from '../../core/lmv.ts'

/** The colours a figure is drawn in, in its own order: mostly A and B. */
export type Colours = string[]

/** One eye is weaker, or both are equal: then it matters whether coloured glasses part them or halves of the layer. */
interface ByPatient<T> {
  weakLeft: T
  weakRight: T
  glasses: T
  halves: T
}

/** Which of the prescription's three colours, counted from 0, go to a figure in simultaneous-vision training. */
export type ColourSet = ByPatient<number[]>

/** The same for figures whose colours change: sets that are shown in turn. */
export type ColourCycle = ByPatient<number[][]>

/** The ground of figures that part the eyes. Through red/blue glasses both see it. */
export const MAGENTA = '#ff00ff'

export const standard: ColourSet = {
  weakLeft: [0, 1, 1],
  weakRight: [0, 2, 2],
  glasses: [1, 2, 0],
  halves: [1, 0, 0],
}

/** For figures that are drawn alike with and without halves. */
export const flat: ColourSet = { ...standard, halves: standard.glasses }

export const standardCycle: ColourCycle = {
  weakLeft: [
    [0, 1, 1],
    [1, 0, 1],
  ],
  weakRight: [
    [0, 2, 2],
    [2, 0, 2],
  ],
  glasses: [
    [1, 2, 0],
    [2, 1, 0],
  ],
  halves: [
    [1, 0, 0],
    [0, 1, 0],
  ],
}

/** For figures that don't change in simultaneous-vision training. */
export const flatCycle: ColourCycle = {
  weakLeft: [flat.weakLeft],
  weakRight: [flat.weakRight],
  glasses: [flat.glasses],
  halves: [flat.halves],
}

export function forThisPatient<T>(table: ByPatient<T>): T {
  if (LMV.bad_eye === 1) return table.weakLeft
  if (LMV.bad_eye === 2) return table.weakRight
  return LMV.game_3d ? table.halves : table.glasses
}

export const swapped = ([a, b, ...rest]: Colours): Colours => [b, a, ...rest]

/** Two images that take each other's place, A and B swapped. */
export const counterphase = (colours: Colours): Colours[] => [colours, swapped(colours)]
