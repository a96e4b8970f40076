import { LMVHelper } from '../../../core/helper.ts'
import { LMV } from '../../../core/lmv.ts'
import type { Point } from '../../../stage/actor.ts'
import type { DepthPair } from '../../../stage/depth-pair.ts'
import { drawFrame, type Frame, painted } from '../../../stage/frame.ts'
import { onKey } from '../../shared/directions.ts'
import { FusionGame } from '../fusion.ts'
import { type DotRules, type Dots, dotField } from './field.ts'

/** In design pixels. */
const DOT = 5

/** Dots for each eye in which neither sees anything. Both together see a shape. */
export abstract class DotGame extends FusionGame {
  protected abstract readonly dots: DotRules
  /** From 1, as in the names of the pictures. */
  protected shape = 0
  /** How far each image stands from where they meet. */
  protected margin = 0
  protected field!: DepthPair
  private picture!: ImageData

  override create() {
    onKey(this, { relief: 'Space' }, () => this.relieve())
    super.create()
  }

  /** The eyes have lost hold of the images: they meet again, with a new shape. */
  protected abstract relieve(): void

  protected pictureOf(shape: number): Frame {
    return this.layer.files.frame(`${this.id}_shape${shape}`)
  }

  /** Where images of that width meet, from the middle of the layer. */
  protected offset(_width: number): Point {
    return { x: 0, y: 0 }
  }

  /** Begins a set with a shape of its own. */
  protected showShape() {
    this.openSet()
    this.shape = LMVHelper.rnd(1, this.dots.shapes)
    this.picture = pixelsOf(this.pictureOf(this.shape))
    const [width, height] = [this.hScale(this.picture.width), this.hScale(this.picture.height)]
    const empty = () => painted(width, height, () => {})
    this.field = this.set.add(this.images(empty(), empty()))
    const { x, y } = this.offset(width)
    // On whole pixels: small dots would blur.
    this.field.x = Math.round((this.width - width) / 2 + x) + width / 2
    this.field.y = Math.round((this.height - height) / 2 + y) + height / 2
    this.field.spread = this.apart(2 * this.margin)
    this.renewDots()
  }

  /** Other dots for the same shape. */
  protected renewDots() {
    const { onDarkPage } = this
    const view = { precision: LMV.game_precision, outwards: this.outwards, halves: this.layer.halves, onDarkPage }
    const { left, right } = dotField(this.dots, this.picture, view, length => this.hScale(length))
    paint(this.field.leftEye.frame, left, this.hScale(DOT))
    paint(this.field.rightEye.frame, right, this.hScale(DOT))
  }
}

function pixelsOf(picture: Frame) {
  const g = new OffscreenCanvas(picture.width, picture.height).getContext('2d', { willReadFrequently: true })!
  drawFrame(g, picture)
  return g.getImageData(0, 0, picture.width, picture.height)
}

/** Puts dots in place of those that a picture has shown. One by one they take a tenth of the time of copies of a picture. */
function paint({ image, width, height }: Frame, { colour, places }: Dots, size: number) {
  const g = (image as OffscreenCanvas).getContext('2d')!
  g.clearRect(0, 0, width, height)
  g.fillStyle = colour
  for (const { x, y } of places) {
    g.beginPath()
    g.arc(x + size / 2, y + size / 2, size / 2, 0, 2 * Math.PI)
    g.fill()
  }
}
