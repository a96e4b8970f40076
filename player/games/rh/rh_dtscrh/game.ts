import { LMVHelper } from '../../../core/helper.ts'
import type { DepthPair } from '../../../stage/depth-pair.ts'
import { painted } from '../../../stage/frame.ts'
import { onMagenta } from '../../../stage/glasses.ts'
import type { Scope } from '../../../stage/scope.ts'
import { onDoubleTap, onKey } from '../../shared/directions.ts'
import { paintDots } from '../../shared/dot-picture.ts'
import { FusionGame } from '../fusion.ts'

/** By precision: points, how far each image swings from side to side, in design pixels, and milliseconds of a step. */
const levels = [
  { points: 25, range: 40, pace: 200 },
  { points: 30, range: 32, pace: 175 },
  { points: 35, range: 24, pace: 150 },
  { points: 45, range: 16, pace: 125 },
  { points: 45, range: 10, pace: 100 },
]
const POINTS_LOST = 5
const WINS = 8
const LOSES = 3
/** Side of the field, in design pixels. */
const FIELD = 500
/** Side of the square in the field's middle that stays free for the photo, in design pixels. */
const FREE = 200
/** Size of a dot, in design pixels. */
const DOT = 10
/** Dots in the whole field. The ones that would cover the photo aren't drawn. */
const DOTS = 200

/** Dots sweep to and fro through a picture. The patient tells when they are behind it, whichever way the eyes train. */
export default class DotsBehind extends FusionGame {
  protected override readonly lightOutlastsRound = true
  private field!: DepthPair
  private sweep?: Scope
  /** Whether the dots are coming nearer; else they go away. */
  private comesNearer = true

  override create() {
    const side = this.hScale(FIELD) + this.hScale(DOT)
    const empty = () => painted(side, side, () => {})
    this.field = this.visit.add(this.images(empty(), empty()))
    // The corners begin on whole pixels: between two pixels small dots would blur.
    this.field.x = Math.round((this.width - this.hScale(FIELD)) / 2) + side / 2
    this.field.y = Math.round((this.height - this.hScale(FIELD)) / 2) + side / 2
    const photo = this.sprite('rh_dtscrh_photo', { x: this.width / 2, y: this.height / 2, anchor: 0.5 })
    this.visit.add(Object.assign(photo, this.sizeOf(photo.frame)))
    onKey(this, { behind: 'Space' }, () => this.judge(), { answers: true })
    onDoubleTap(this, () => this.judge())
    super.create()
  }

  start() {
    this.openRound({ target: WINS })
    this.comesNearer = true
    this.beginSweep()
  }

  /** The sweep belongs to the visit: the dots move on between two rounds. */
  private beginSweep() {
    const { range, pace } = this.byPrecision(levels)
    // An even number, so that the images turn back on whole pixels.
    const widest = 2 * Math.round(this.hScale(range) / 2)
    this.field.spread = 2 * LMVHelper.rnd(-widest, widest)
    this.renewDots()
    this.sweep?.end()
    this.sweep = this.visit.part()
    this.sweep.every(pace, () => this.move(widest))
  }

  /** Both images move, so the distance between them changes by two steps. */
  private move(widest: number) {
    const step = 2 * Math.max(1, this.hScale(1))
    const spread = this.field.spread + (this.comesNearer ? -step : step)
    this.field.spread = Math.min(Math.max(spread, -widest), widest)
    if (Math.abs(spread) >= widest) this.comesNearer = spread > 0
    this.renewDots()
  }

  /** Other dots each time: nobody can follow a single one. */
  private renewDots() {
    const [field, free, dot] = [FIELD, FREE, DOT].map(length => this.hScale(length))
    const isFree = (at: number) => Math.abs(at - field / 2) <= free / 2
    const places = Array.from({ length: DOTS }, () => ({ x: LMVHelper.rnd(1, field), y: LMVHelper.rnd(1, field) }))
    const dots = places.filter(({ x, y }) => !(isFree(x) && isFree(y)))
    const size = { width: dot, height: dot }
    const { left, right } = onMagenta
    paintDots(this.field.leftEye.frame, dots, { ...size, colour: left })
    paintDots(this.field.rightEye.frame, dots, { ...size, colour: this.layer.halves ? left : right })
  }

  private judge() {
    const isRight = this.field.spread > 0
    if (isRight) this.answer('right', this.byPrecision(levels).points)
    else this.answer('wrong', -POINTS_LOST)
    const { right, wrong } = this.round.details
    if (right === WINS) this.end('win')
    else if (wrong === LOSES) this.end('lose')
    else this.beginSweep()
  }
}
