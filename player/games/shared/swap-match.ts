import type { Actor, Point } from '../../stage/actor.ts'
import type { Scope } from '../../stage/scope.ts'
import { MatchThree } from './match-three.ts'

export interface Rules<Ball> {
  columns: number
  rows: number
  /** The middle of a cell. Rows above the board have numbers below 0. */
  placeOf(column: number, row: number): Point
  /** Puts a ball of a random kind at `place`. */
  make(place: Point): Ball
  /** Whether two balls can belong to one line. */
  alike(a: Ball, b: Ball): boolean
  /** Milliseconds in which a ball vanishes. */
  vanishing: number
  /** Two neighbours set out to swap places. */
  swaps?(makeLine: boolean): void
  /** The swap has made no line, and is undone. */
  missed(): void
  /** Lines begin to vanish. They were made by a swap, or by chance. */
  clears(lines: Ball[][], bySwap: boolean): void
  /** A ball has vanished. */
  gone?(): void
  /** All balls have fallen into place. The round may be won now. */
  landed(): void
}

/** Milliseconds in which balls swap or fall. */
const MOVE = 400

/** The patient swaps neighbours to make lines of three or more. They vanish, and the balls above and new ones fall. */
export class SwapMatch<Ball extends Actor> {
  readonly board: MatchThree<Ball>
  /** While balls move or vanish, presses don't count. */
  busy = false
  private chosen?: Ball

  constructor(
    private readonly round: Scope,
    private readonly rules: Rules<Ball>,
  ) {
    const make = (column: number, row: number) => rules.make(rules.placeOf(column, row))
    this.board = new MatchThree({ ...rules, make })
    this.settle()
  }

  /** Balls go on moving when time is up, so their motions belong to the visit. */
  private get visit() {
    return this.round.layer.visit
  }

  /** Answers a press on a ball. `actor` may be one of the images that a ball is made of. */
  press(actor?: Actor) {
    const ball = this.board.balls.find(ball => [actor, actor?.parent].includes(ball))
    if (!ball || this.busy) return
    const before = this.chosen
    this.choose()
    if (before && this.board.areNeighbours(before, ball)) this.swap(before, ball)
    else if (ball !== before) this.choose(ball)
  }

  private choose(ball?: Ball) {
    if (this.chosen) this.chosen.alpha = 1
    this.chosen = ball
    if (ball) ball.alpha = 0.5
  }

  swap(a: Ball, b: Ball) {
    this.choose()
    this.busy = true
    this.board.swap(a, b)
    const lines = this.board.matches()
    this.rules.swaps?.(lines.length > 0)
    if (lines.length) return this.move(a, b, { done: () => this.clear(lines, true) })
    this.board.swap(a, b)
    const back = () => {
      this.busy = false
      this.rules.missed()
    }
    this.move(a, b, { repeat: 1, yoyo: true, done: back })
  }

  private move(a: Actor, b: Actor, { done, ...way }: { repeat?: number; yoyo?: boolean; done: () => void }) {
    const [from, to] = [a, b].map(({ x, y }) => ({ x, y }))
    this.visit.tween(b, from, MOVE, way)
    this.visit.tween(a, to, MOVE, { ...way, done })
  }

  private clear(lines: Ball[][], bySwap: boolean) {
    const { visit, rules } = this
    const vanished = new Set(lines.flat())
    rules.clears(lines, bySwap)
    for (const ball of vanished) {
      const grown = { scaleX: 1.5 * ball.scaleX, scaleY: 1.5 * ball.scaleY, alpha: 0 }
      const done = () => {
        ball.remove()
        rules.gone?.()
      }
      visit.tween<Actor>(ball, grown, rules.vanishing, { done })
    }
    this.board.replace(vanished)
    visit.after(rules.vanishing, () => this.fall())
  }

  private fall() {
    const { columns, placeOf } = this.rules
    for (const [place, ball] of this.board.balls.entries()) {
      const { y } = placeOf(place % columns, Math.floor(place / columns))
      if (ball.y !== y) this.visit.tween<Actor>(ball, { y }, MOVE)
    }
    this.visit.after(MOVE, () => this.land())
  }

  private land() {
    if (this.round.live) this.rules.landed()
    if (this.round.live) this.settle()
  }

  /** Lines that are there by chance vanish as well. A board without any move is exchanged for a new one. */
  private settle() {
    const lines = this.board.matches()
    this.busy = lines.length > 0
    if (this.busy) return this.clear(lines, false)
    if (this.board.moves().length) return
    for (const ball of this.board.balls) ball.remove()
    this.board.fill()
    this.settle()
  }
}
