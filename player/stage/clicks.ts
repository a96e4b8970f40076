import type { Point } from './actor.ts'
import type { PressRules } from './input.ts'

/** Presses within this time and distance of the first one are the same double click. */
const DOUBLE_CLICK = { ms: 400, pixels: 20 }
/** Quick clicks in one place are one double click if each comes within `pause` of the last, and all within `ms`. */
const FLURRY = { pause: 320, ms: 1000 }

/** Whether a press repeats an earlier one. */
export interface Click {
  isRepeated: boolean
  /** When the double click's first press came; -Infinity if that wasn't on the game but, for example, on the menu. */
  began: number
}

interface Listener extends PressRules {
  /** When the listener was added. */
  since: number
}

export const hears = ({ wanted, each, since }: Listener, press: Point & Click) =>
  each || !press.isRepeated || (since < press.began && !!wanted?.(press))

export class Clicks {
  private first = { x: 0, y: 0, at: Number.NEGATIVE_INFINITY, began: 0 }
  private last = 0

  /** `at` is when the press was made: on a busy computer its event comes later. */
  add({ x, y }: Point, at: number, isOnGame: boolean): Click {
    const { first, last } = this
    const { ms } = at - last < FLURRY.pause ? FLURRY : DOUBLE_CLICK
    const isRepeated = at - first.at < ms && Math.hypot(x - first.x, y - first.y) < DOUBLE_CLICK.pixels
    this.last = at
    if (!isRepeated) this.first = { x, y, at, began: isOnGame ? at : Number.NEGATIVE_INFINITY }
    return { isRepeated, began: this.first.began }
  }

  /** The next press begins a new double click, wherever it is. */
  end() {
    this.first.at = Number.NEGATIVE_INFINITY
  }
}
