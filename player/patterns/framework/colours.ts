import { LMV } from '../../core/lmv.ts'

/** The colours a figure is drawn in, in its own order: mostly A and B. */
export type Colours = string[]

/** Which of the prescription's three colours (counted from 0) go to a figure when both eyes see it. */
interface ColourSet {
  weakLeft: number[]
  weakRight: number[]
  glasses: number[]
  halves: number[]
}

/** Two or more such sets, shown in turn. */
type ColourCycle = { [K in keyof ColourSet]: number[][] }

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

export const flatCycle: ColourCycle = {
  weakLeft: [flat.weakLeft],
  weakRight: [flat.weakRight],
  glasses: [flat.glasses],
  halves: [flat.halves],
}

/** The row of a colour table that holds for this patient and these glasses. */
export function forThisPatient<T>(table: { weakLeft: T; weakRight: T; glasses: T; halves: T }): T {
  if (LMV.bad_eye === 1) return table.weakLeft
  if (LMV.bad_eye === 2) return table.weakRight
  return LMV.game_3d ? table.halves : table.glasses
}

export type { ColourCycle, ColourSet }

export const swapped = ([a, b, ...rest]: Colours): Colours => [b, a, ...rest]

/** Two images that take each other's place, A and B swapped. */
export const counterphase = (colours: Colours): Colours[] => [colours, swapped(colours)]
