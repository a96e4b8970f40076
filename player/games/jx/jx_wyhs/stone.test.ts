import { expect, test } from 'vitest'
import type { Point } from '../../../stage/actor.ts'
import { BOTTLE, glassOf, type Level, levels, STONE, WATER } from './bottles.ts'
import { fall, type State, type Surroundings } from './stone.ts'

/** A design pixel on a layer 1080 high, which shows the smaller art in its own size. */
const design = 1080 / 768
const middle = BOTTLE.width / 2

const bottleOf = (level: Level): Surroundings => ({
  glass: { parts: [glassOf(level).map(([x, y]) => ({ x, y }))] },
  bottom: BOTTLE.height,
  water: {
    left: middle - WATER.width / 2,
    right: middle + WATER.width / 2,
    surface: BOTTLE.waterTop + WATER.atFirst,
  },
  others: [],
})

/** Drops a stone `aside` from the middle, and watches it for four seconds. */
function drop(bottle: Surroundings, aside: number) {
  const stone: Point = { x: middle + aside, y: -300 }
  let state: State = 'falling'
  for (let step = 0; step < 60 * 4; step++) state = fall(stone, state, STONE, design, bottle)
  if (state === 'sinking') bottle.others.push(stone)
  return state
}

test.each([1, 2, 3, 4, 5])('at precision %i all stones that are dropped over the neck raise the water', precision => {
  const level = levels[precision - 1]
  const neck = level.widths.at(-1)! / 2
  for (const share of [-1, -0.5, -0.1, 0, 0.3, 0.7, 1]) {
    const bottle = bottleOf(level)
    for (const _ of level.widths) {
      expect(drop(bottle, share * neck)).toBe('sinking')
      bottle.water.surface -= level.rise
    }
  }
})

test.each([1, 2, 3, 4, 5])('at precision %i no stone beside the neck counts, not even in a full bottle', precision => {
  const level = levels[precision - 1]
  const bottle = bottleOf(level)
  bottle.water.surface -= level.rise * level.widths.length
  const neck = level.widths.at(-1)! / 2
  for (const side of [-1, 1])
    for (const beside of [9, 15, 20, 30, 45]) expect(drop(bottle, side * (neck + beside))).toBe('missed')
})
