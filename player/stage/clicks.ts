import type { Point } from './actor.ts'
import type { PressRules } from './input.ts'

/** Presses so near each other, each so soon after the last, are one double click: until it has lasted too long. */
const DOUBLE_CLICK = { ms: 400, pixels: 20, longest: 1000 }

/** What a press belongs to: one that comes alone is a double click's first, too. */
export interface Click {
  isRepeated: boolean
  /** It began there, and not on a button over the game. */
  isOnGame: boolean
}

export const hears = ({ wanted, each }: PressRules, press: Point & Click) =>
  each || (press.isOnGame && (!press.isRepeated || !!wanted?.(press)))

export class Clicks {
  private first = { x: 0, y: 0, at: 0, isOnGame: true }
  private last = Number.NEGATIVE_INFINITY

  add({ x, y }: Point, isOnGame: boolean): Click {
    const { first, last } = this
    const at = performance.now()
    const isInTime = at - last < DOUBLE_CLICK.ms && at - first.at < DOUBLE_CLICK.longest
    const isRepeated = isInTime && Math.hypot(x - first.x, y - first.y) < DOUBLE_CLICK.pixels
    this.last = at
    if (!isRepeated) this.first = { x, y, at, isOnGame }
    return { isRepeated, isOnGame: this.first.isOnGame }
  }

  /** The next press begins another, wherever it is. */
  end() {
    this.last = Number.NEGATIVE_INFINITY
  }
}
