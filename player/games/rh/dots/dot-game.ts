import { LMVHelper } from '../../../core/helper.ts'
import type { Point } from '../../../stage/actor.ts'
import type { DepthPair } from '../../../stage/depth-pair.ts'
import { type Frame, painted } from '../../../stage/frame.ts'
import { onKey } from '../../shared/directions.ts'
import { paintDots, pixelsOf } from '../../shared/dot-picture.ts'
import { FusionGame } from '../fusion.ts'
import { type DotRules, dotField } from './field.ts'

/** Diameter in design pixels. */
const DOT = 5

/** Each eye sees nothing but dots; both together see a shape in them. */
export abstract class DotGame extends FusionGame {
  protected abstract readonly dots: DotRules
  /** Number of the hidden shape, from 1, as in the names of the pictures. */
  protected shape = 0
  /** How far each image is from the middle between both, in layer pixels. */
  protected margin = 0
  protected field!: DepthPair
  private picture!: ImageData

  override create() {
    onKey(this, { relief: 'Space' }, () => this.relieve())
    super.create()
  }

  /** Lets the images meet again, with a new shape, for eyes that have lost hold of them. */
  protected abstract relieve(): void

  protected pictureOf(shape: number): Frame {
    return this.layer.files.frame(`${this.id}_shape${shape}`)
  }

  /** Where the middles of both eyes' images meet, counted from the middle of the layer. */
  protected offset(_width: number): Point {
    return { x: 0, y: 0 }
  }

  /** Begins a set, with a new shape. */
  protected showShape() {
    this.openSet()
    this.shape = LMVHelper.rnd(1, this.dots.shapes)
    this.picture = pixelsOf(this.pictureOf(this.shape))
    const [width, height] = [this.hScale(this.picture.width), this.hScale(this.picture.height)]
    const empty = () => painted(width, height, () => {})
    this.field = this.set.add(this.images(empty(), empty()))
    const { x, y } = this.offset(width)
    // The corners lie on whole pixels, or small dots would blur.
    this.field.x = Math.round((this.width - width) / 2 + x) + width / 2
    this.field.y = Math.round((this.height - height) / 2 + y) + height / 2
    this.field.spread = this.apart(2 * this.margin)
    this.renewDots()
  }

  /** Paints other dots that hide the same shape. */
  protected renewDots() {
    const { onDarkPage } = this
    const view = { precision: this.precision, outwards: this.outwards, halves: this.layer.halves, onDarkPage }
    const { left, right } = dotField(this.dots, this.picture, view, length => this.hScale(length))
    const dot = { width: this.hScale(DOT), height: this.hScale(DOT), isRound: true }
    paintDots(this.field.leftEye.frame, left.places, { ...dot, colour: left.colour })
    paintDots(this.field.rightEye.frame, right.places, { ...dot, colour: right.colour })
  }
}
