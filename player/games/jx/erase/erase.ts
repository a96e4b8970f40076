import { LMVGame } from '../../../core/game.ts'
import { LMV } from '../../../core/lmv.ts'
import type { Point, Pose, Sprite } from '../../../stage/actor.ts'
import { type Frame, resized } from '../../../stage/frame.ts'
import { addPen } from '../../shared/pen.ts'
import { silhouette } from '../../shared/textures.ts'
import { Eraser } from './eraser.ts'

/** By precision: width of the pen in design pixels, and the share of the picture that may be left. */
const levels = [
  { pen: 16, left: 0.01 },
  { pen: 14, left: 0.0075 },
  { pen: 12, left: 0.0065 },
  { pen: 10, left: 0.0055 },
  { pen: 8, left: 0.0035 },
]
/** In design pixels: a finger covers what it erases, so its stroke is wider. */
const WIDER = LMV.touchDevice ? 2 : 0
const TIME_LIMIT = 240_000
const BENEATH = '#79fbfd'

/** A figure is erased with a pen, until nearly nothing of it is left. */
export abstract class Erase extends LMVGame {
  protected abstract readonly points: number
  protected abstract readonly pen: { key: string; tip: Pose }
  private penSprite!: Sprite

  private eraser!: Eraser
  /** The figure's top left corner on the layer. */
  private corner!: Point
  private isDrawing = false
  /** Where the pen was on the last step of this stroke. */
  private last?: Point
  private willCheck = false

  /** The round's picture, in the size in which it's shown. */
  protected abstract choose(): Frame

  /** Scales a picture to the size in which it's shown: two pixels of its file to a design pixel. */
  protected shown(picture: Frame) {
    return resized(picture, Math.floor(this.hScale(picture.width) / 2), Math.floor(this.hScale(picture.height) / 2))
  }

  override create() {
    this.penSprite = addPen(this.layer, this.pen.key, { point: [0, 0], ...this.pen.tip })
    super.create()
  }

  start() {
    const round = this.openRound({ unfinish: 1 })
    const width = this.hScale(this.byPrecision(levels).pen + WIDER)
    const picture = this.choose()
    this.corner = {
      x: Math.round((this.width - picture.width) / 2),
      y: Math.round((this.height - picture.height) / 2),
    }
    this.eraser = new Eraser(picture, width)
    this.play.add(this.sprite(silhouette(picture, BENEATH), this.corner))
    this.play.add(this.sprite(this.eraser.frame, this.corner))
    this.penSprite.width = this.penSprite.height = 4 * width

    this.lift()
    this.willCheck = false
    this.play.press(null, () => (this.isDrawing = true), { anyButton: true, each: true })
    this.play.release(null, () => this.lift(), { anyButton: true, always: true })
    this.play.step(() => this.draw())
    this.play.after(TIME_LIMIT, () => round.lose())
  }

  private lift() {
    this.isDrawing = false
    this.last = undefined
  }

  private draw() {
    if (!this.isDrawing) return
    const { x, y } = this.layer.input.pointer
    const point = { x: x - this.corner.x, y: y - this.corner.y }
    // A pen that leaves the figure must be pressed again.
    if (!this.eraser.isOn(point)) return this.lift()
    this.eraser.stroke(this.last ?? point, point)
    this.last = point
    this.checkSoon()
  }

  /** Checks at most ten times a second, since counting pixels takes a while. */
  private checkSoon() {
    if (this.willCheck) return
    this.willCheck = true
    this.play.after(100, () => {
      this.willCheck = false
      this.check()
    })
  }

  private check() {
    const { details } = this.round
    const { ofFigure, ofPicture } = this.eraser.rest()
    details.rate = Math.round(1000 * (1 - ofFigure)) / 1000
    if (ofPicture >= this.byPrecision(levels).left) return
    details.finish++
    details.unfinish--
    this.scoreUp(this.points)
    this.round.win()
  }
}
