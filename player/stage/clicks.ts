import type { Point } from './actor.ts'
import type { PressRules } from './input.ts'

/** Presses so near the first and so soon after it are one double click. */
const DOUBLE_CLICK = { ms: 400, pixels: 20 }
/** Those who click many times do so without a pause: that still belongs to it, but not for ever. */
const FLURRY = { pause: 320, ms: 1000 }

/** What a press belongs to: one that comes alone is a double click's first, too. */
export interface Click {
  isRepeated: boolean
  /** When it did; never on the game, if that was on a button over it. */
  began: number
}

interface Listener extends PressRules {
  /** When it began to listen. */
  since: number
}

export const hears = ({ wanted, each, since }: Listener, press: Point & Click) =>
  each || !press.isRepeated || (since < press.began && !!wanted?.(press))

export class Clicks {
  private first = { x: 0, y: 0, at: Number.NEGATIVE_INFINITY, began: 0 }
  private last = 0

  /** `at` is when it was made: a busy computer hears of it later. */
  add({ x, y }: Point, at: number, isOnGame: boolean): Click {
    const { first, last } = this
    const { ms } = at - last < FLURRY.pause ? FLURRY : DOUBLE_CLICK
    const isRepeated = at - first.at < ms && Math.hypot(x - first.x, y - first.y) < DOUBLE_CLICK.pixels
    this.last = at
    if (!isRepeated) this.first = { x, y, at, began: isOnGame ? at : Number.NEGATIVE_INFINITY }
    return { isRepeated, began: this.first.began }
  }

  /** The next press begins another, wherever it is. */
  end() {
    this.first.at = Number.NEGATIVE_INFINITY
  }
}
