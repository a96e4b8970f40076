import { LMVHelper } from '../../../core/helper.ts'
import type { Sprite } from '../../../stage/actor.ts'
import type { Frame } from '../../../stage/frame.ts'
import { type Direction, onDirection } from '../../shared/directions.ts'
import { TenTrials } from '../ten-trials.ts'
import { DotField } from './dot-field.ts'
import type { Rules } from './rules.ts'

/** Side of the square of dots, in design pixels. */
export const SIDE = 400
/** Milliseconds in which the figure appears. */
const REVEAL = 500

/** The dots hide a figure that points somewhere; the patient says where. */
export abstract class WhichWay extends TenTrials {
  /** Where each figure points. */
  protected abstract readonly ways: Direction[]
  protected abstract readonly dots: Rules
  /** Whether the dots flicker. If they do, the plain figure takes their place when the patient has found it. */
  protected readonly flickers: boolean = true
  protected figure = 0
  private field!: DotField
  private plain!: Sprite

  protected abstract pictureOf(figure: number): Frame

  override create() {
    const order: Direction[] = ['up', 'left', 'down', 'right']
    onDirection(this, way => this.trial.live && this.judge(way), { order, answers: true })
    super.create()
  }

  protected layOut() {
    this.figure = LMVHelper.rnd(0, this.ways.length - 1)
    const picture = this.pictureOf(this.figure)
    const side = this.hScale(SIDE)
    // On whole pixels, or small dots would blur.
    const place = { x: Math.round((this.width - side) / 2), y: Math.round((this.height - side) / 2) }
    this.plain = this.trial.add(this.sprite(picture, { ...place, width: side, height: side, alpha: 0 }))
    this.field = this.trial.add(new DotField(side, this.dots(this, this.precision), this.layer.halves))
    Object.assign(this.field, place)
    if (this.flickers) this.field.flicker(this.trial, picture)
    else this.field.hide(picture)
  }

  private judge(way: Direction) {
    const isRight = way === this.ways[this.figure]
    this.answer(isRight ? 'right' : 'wrong')
    if (!isRight) return this.endTrial('wrong')
    if (!this.flickers) return this.endTrial('right')
    this.field.remove()
    this.trial.tween(this.plain, { alpha: 1 }, REVEAL)
    this.endTrial('right', REVEAL)
  }
}
