import type { DepthPair } from '../../../stage/depth-pair.ts'
import { onDoubleTap } from '../../shared/directions.ts'
import type { Picture } from '../fusion.ts'
import { DotGame } from './dot-game.ts'

/** Design pixels by which each image moves at a time. */
const STEP = 16
/** How far apart the images get while the eyes turn inwards or outwards, in design pixels. */
const WIDEST = { inwards: 384, outwards: 192 }
/** Whenever the dots have been renewed this many times, the outlines show until the next renewal. */
const OUTLINES = 5

/** The images part by themselves and come back, again and again, while the patient holds on to the shape. */
export abstract class VergenceExercise extends DotGame {
  /**
   * `step`: seconds from one move of the images to the next. `renewal`: seconds for which the dots stay the same.
   * `begin`: how far each image is from the middle at first, in design pixels.
   */
  protected abstract readonly rules: { step: number; renewal?: number; begin?: number }
  private parting = true
  private renewals = 0
  private outlines?: DepthPair

  override create() {
    onDoubleTap(this, () => this.hold(0))
    super.create()
  }

  start() {
    const round = this.openRound()
    round.every(1000, () => {
      round.details.u_time++
    })
    this.renewals = 0
    this.hold(this.hScale(this.rules.begin ?? 0))
  }

  protected relieve() {
    this.round.details.reset++
    this.hold(0)
  }

  /** Outlines that show now and then where the shape is. */
  protected outlinesOf?(shape: number): Picture

  protected override offset(width: number) {
    return { x: this.layer.halves ? width / 4 : 0, y: 0 }
  }

  private hold(margin: number) {
    const { step, renewal } = this.rules
    this.margin = margin
    this.parting = true
    this.showShape()
    if (this.outlinesOf) {
      this.outlines = this.set.add(this.fused(this.outlinesOf(this.shape), this.field, 2 * margin))
      this.outlines.visible = false
    }
    this.set.every(step * 1000, () => this.move())
    if (renewal) this.set.every(renewal * 1000, () => this.renew())
  }

  private move() {
    const widest = this.mScale(this.outwards ? WIDEST.outwards : WIDEST.inwards)
    if (this.margin >= widest / 2) this.parting = false
    else if (this.margin <= 0) this.parting = true
    this.margin += this.parting ? this.mScale(STEP) : -this.mScale(STEP)
    for (const pair of [this.field, this.outlines]) if (pair) pair.spread = this.apart(2 * this.margin)
  }

  private renew() {
    this.renewDots()
    this.renewals++
    if (this.outlines) this.outlines.visible = this.renewals % OUTLINES === 0
  }
}
