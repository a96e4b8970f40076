import { LMVHelper } from '../../core/helper.ts'
import type { Point } from '../../stage/actor.ts'
import type { Box } from './contact.ts'

interface Disc extends Point {
  diameter: number
}

/** After this many tries in vain the discs laid so far must be in the way: all are laid anew. */
const TRIES = 500
/** If the discs have been laid anew this many times, there is no room for all, and some may overlap. */
const STARTS = 2000

/** Lays discs at random, their middles in an area. If there's room, they cover neither each other nor discs `there`. */
export function scatter(diameters: readonly number[], { left, right, top, bottom }: Box, there: readonly Disc[] = []) {
  const discs: Disc[] = []
  const free = ({ x, y, diameter }: Disc) =>
    [...there, ...discs].every(disc => Math.hypot(disc.x - x, disc.y - y) >= (disc.diameter + diameter) / 2)
  for (let tries = 0, starts = 0; discs.length < diameters.length; tries++) {
    if (tries === TRIES && starts++ < STARTS) discs.length = tries = 0
    const disc = { x: LMVHelper.rnd(left, right), y: LMVHelper.rnd(top, bottom), diameter: diameters[discs.length] }
    if (tries < TRIES && !free(disc)) continue
    discs.push(disc)
    tries = 0
  }
  return discs
}
