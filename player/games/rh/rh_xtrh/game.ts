import { LMVHelper } from '../../../core/helper.ts'
import type { DepthPair } from '../../../stage/depth-pair.ts'
import { resized } from '../../../stage/frame.ts'
import { type Direction, onArrowKey, onDoubleTap, onKey, onSwipe } from '../../shared/directions.ts'
import { FusionGame, type Picture } from '../fusion.ts'

const PICTURES = 11
/** Seconds from one move of the images to the next. */
const PACE = 2.5
/** How far each image moves at a time, in design pixels. */
const STEP = 16
/** The largest distance between the two images, in design pixels. */
const WIDEST = 576
/** Shares of the art's size; a picture begins at a half. `step` is the same on every screen. */
const SIZES = { least: 0.25, most: 0.75, step: 0.02 }

/** A picture comes apart while the patient keeps seeing it as one. */
export default class HoldThePicture extends FusionGame {
  private picture!: DepthPair

  override create() {
    onKey(this, { relief: 'Space' }, () => this.beginAnew())
    onDoubleTap(this, () => this.beginAnew())
    onArrowKey(this, way => this.press(way), { order: ['up', 'left', 'down', 'right'] })
    onSwipe(this, way => this.resize(way))
    super.create()
  }

  /** The round goes on until the patient leaves the game. */
  start() {
    this.openRound()
    this.showPicture()
  }

  /** The eyes' pictures may differ even if each eye has a half of the screen. */
  protected override pair([left, right]: Picture) {
    return this.images(left, right)
  }

  private showPicture() {
    this.openSet()
    const { files, halves } = this.layer
    const frames = files.atlas(halves ? 'rh_xtrh_photos_blue' : 'rh_xtrh_photos')
    const name = `thing${LMVHelper.rnd(1, PICTURES)} instance 1000`
    const unpacked = (eye: number) => {
      const frame = frames[`${name}${eye}`]
      return resized(frame, frame.width, frame.height)
    }
    const middle = { x: this.width / 2, y: this.height / 2 }
    this.picture = this.set.add(this.fused([unpacked(1), unpacked(2)], middle, 0))
    this.set.every(PACE * 1000, () => this.part())
  }

  private part() {
    const separation = Math.abs(this.picture.spread) + 2 * this.mScale(STEP)
    if (separation > this.mScale(WIDEST)) this.beginAnew()
    else this.picture.spread = this.apart(separation)
  }

  private beginAnew() {
    this.round.details.reset++
    this.showPicture()
  }

  private press(way: Direction) {
    if (way === 'up') this.round.details.small++
    if (way === 'down') this.round.details.big++
    this.resize(way)
  }

  private resize(way: Direction) {
    if (way === 'left' || way === 'right') return
    const { leftEye, rightEye } = this.picture
    const [least, most] = [SIZES.least, SIZES.most].map(size => (size * this.height) / 768)
    const scale = leftEye.scaleY + (way === 'up' ? -SIZES.step : SIZES.step)
    leftEye.scale = rightEye.scale = Math.min(Math.max(scale, least), most)
  }
}
