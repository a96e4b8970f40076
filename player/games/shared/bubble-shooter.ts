import type { Round } from '../../core/game.ts'
import { LMVHelper } from '../../core/helper.ts'
import type { Actor, Point } from '../../stage/actor.ts'
import { STEP } from '../../stage/loop.ts'
import { keepInside } from './contact.ts'
import { type Cell, type Grid, Honeycomb } from './honeycomb.ts'

interface Rules<Ball> extends Grid {
  kinds: number
  /** Puts a new ball at `place`. */
  make(kind: number, place: Point): Ball
  /** How many rows are full at the beginning. */
  rows: number
  /** A ball that comes to rest in this row or lower loses the round, unless it makes balls burst. */
  tooLow: number
  /** From where balls are shot. */
  muzzle: Point
  /** Pixels that a ball flies in a second. */
  speed: number
  /** How far the middle of a flying ball comes: at the sides it turns back, at the top it comes to rest. */
  walls: { left: number; right: number; top: number }
  /** Two balls touch when their middles are no further apart than this. */
  reach: number
  /** A shot has come to rest. The game makes `burst` vanish; `fallen` vanish by themselves. */
  settled(burst: Ball[], fallen: Ball[]): void
}

/** When no more balls than this are left, only their kinds are shot. */
const FEW = 10

/** Balls are shot up, one after the other, at balls that hang from the top. Three and more of a kind burst. */
export class BubbleShooter<Ball extends Actor & { kind: number }> {
  readonly comb: Honeycomb<Ball>
  /** The ball that waits to be shot, or flies. */
  ball: Ball
  private speed?: Point
  private kinds: number[]

  constructor(
    private readonly round: Round,
    private readonly rules: Rules<Ball>,
  ) {
    this.comb = new Honeycomb(rules)
    this.kinds = Array.from({ length: rules.kinds }, (_, kind) => kind)
    for (const cell of this.comb.rows(rules.rows)) this.comb.cells.set(this.make(this.comb.middleOf(cell)), cell)
    this.ball = this.make(rules.muzzle)
    round.step(() => this.speed && this.fly(this.speed))
  }

  get loaded() {
    return !this.speed
  }

  /** `angle` is in degrees, to the right of straight up. */
  shoot(angle: number) {
    const turn = (angle * Math.PI) / 180
    const way = (this.rules.speed * STEP) / 1000
    this.speed = { x: way * Math.sin(turn), y: -way * Math.cos(turn) }
  }

  private make(place: Point) {
    return this.rules.make(LMVHelper.pick(this.kinds), place)
  }

  private fly(speed: Point) {
    const cell = this.advance(this.ball, speed)
    if (cell) this.land(cell)
  }

  /** Moves a shot by a step. Once it touches the top or another ball, gives the cell in which it comes to rest. */
  private advance(shot: Point, speed: Point): Cell | undefined {
    const { comb } = this
    const { walls, reach } = this.rules
    shot.x += speed.x
    shot.y += speed.y
    const { x, y } = shot
    keepInside(speed, { left: x, right: x, top: y, bottom: y }, { left: walls.left, right: walls.right })
    if (y <= walls.top) return comb.cellFor(shot)
    const touched = comb.balls.find(ball => Math.hypot(ball.x - x, ball.y - y) <= reach)
    return touched && comb.cellFor(shot, touched)
  }

  private land(cell: Cell) {
    const { ball, comb, rules, round } = this
    const { visit, height } = round.layer
    const design = height / 768
    const { burst, fallen } = comb.hang(ball, cell)
    const left = comb.balls
    if (left.length && left.length <= FEW) this.kinds = [...new Set(left.map(({ kind }) => kind))]

    const settle = () => {
      for (const one of fallen) {
        visit.tween<Actor>(one, { y: one.y + 200 * design, alpha: 0 }, 1000, { done: () => one.remove() })
      }
      rules.settled(burst, fallen)
    }
    // A shot counts even if it has just lost the round, so its last motion belongs to the visit.
    visit.tween<Actor>(ball, comb.middleOf(cell), 40 * design, { done: settle })
    if (!burst.length && cell[1] >= rules.tooLow) round.lose()

    this.speed = undefined
    this.ball = this.make(rules.muzzle)
  }
}
