import { LMV } from '../../core/lmv.ts'

/** The colours of a figure, in its own order. The first two are called A and B. */
export type Colours = string[]

/** A choice by the patient's eyes: one is weaker, or both are equal and parted by red/blue `glasses` or by `halves`. */
interface ByPatient<T> {
  weakLeft: T
  weakRight: T
  glasses: T
  halves: T
}

/** Which of the prescription's `color1` to `color3` a figure is drawn in, in simultaneous-vision training. */
export type ColourSet = ByPatient<number[]>

/** Sets of colours that a figure shows in turn. */
export type ColourCycle = ByPatient<number[][]>

/** The ground of figures that part the eyes. Through red/blue glasses both eyes see it. */
export const MAGENTA = '#ff00ff'

export const standard: ColourSet = {
  weakLeft: [1, 2],
  weakRight: [1, 3],
  glasses: [2, 3],
  halves: [2, 1],
}

/** Like `standard`, for figures of three colours. */
export const standardThree: ColourSet = {
  weakLeft: [1, 2, 2],
  weakRight: [1, 3, 3],
  glasses: [2, 3, 1],
  halves: [2, 1, 1],
}

/** For figures with the same colours through red/blue glasses as with a half of the layer for each eye. */
export const flat: ColourSet = { ...standard, halves: standard.glasses }
export const flatThree: ColourSet = { ...standardThree, halves: standardThree.glasses }

const cycled = ({ weakLeft, weakRight, glasses, halves }: ColourSet, cycle: (set: number[]) => number[][]) => ({
  weakLeft: cycle(weakLeft),
  weakRight: cycle(weakRight),
  glasses: cycle(glasses),
  halves: cycle(halves),
})

/** Two images that take each other's place, A and B swapped. */
export const counterphase = <T>(colours: T[]) => [colours, swapped(colours)]

export const standardCycle: ColourCycle = cycled(standard, counterphase)

/** A single set: in simultaneous-vision training these figures don't change their colours. */
export const flatCycle: ColourCycle = cycled(flat, set => [set])
export const flatThreeCycle: ColourCycle = cycled(flatThree, set => [set])

export function forThisPatient<T>(table: ByPatient<T>): T {
  if (LMV.bad_eye === 1) return table.weakLeft
  if (LMV.bad_eye === 2) return table.weakRight
  return LMV.game_3d ? table.halves : table.glasses
}

export function swapped<T>([a, b, ...rest]: T[]): T[] {
  return [b, a, ...rest]
}
