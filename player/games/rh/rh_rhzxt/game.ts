import { LMVHelper } from '../../../core/helper.ts'
import type { Sprite } from '../../../stage/actor.ts'
import { circle } from '../../shared/circle.ts'
import { FusionGame, type Picture } from '../fusion.ts'
import { track } from './measures.ts'

const PICTURES = 127
/** How many pairs circle. */
const CIRCLING = 16
/** Design pixels from one circling pair to the next. */
const GAP = 119
/** Design pixels a second, by precision. */
const SPEEDS = [90, 100, 110, 120, 130]
/** Right answers that win the round, by precision. */
const WANTED = [5, 10, 15, 20, 25]
/** Time for each right answer. */
const SECONDS = 240
const POINTS = 35
const POINTS_LOST = 7

/** The pair in the middle grows and shrinks between these shares of its art's size, by `step` ten times a second. */
const PULSE = { largest: 0.7, smallest: 0.1, step: 0.015 }

/** A picture pulses in the middle. The patient finds the same picture among those that circle around it. */
export default class AroundTheMiddle extends FusionGame {
  private wanted = -1
  private growing = true

  override create() {
    if (this.layer.halves) this.ground('rh_rhzxt_bg1')
    super.create()
  }

  start() {
    this.openRound({ target: this.byPrecision(WANTED) })
    this.growing = true
    this.layOut()
  }

  private layOut() {
    this.openSet(SECONDS)
    const all = Array.from({ length: PICTURES }, (_, picture) => picture)
    const pictures = LMVHelper.shuffle(all).slice(0, CIRCLING)
    // Never the same twice in a row.
    this.wanted = LMVHelper.pick(pictures.filter(picture => picture !== this.wanted))
    this.addMiddle()
    // Neighbours overlap in the corners. The wanted picture lies on top, so that a press on it always counts.
    const others = pictures.filter(picture => picture !== this.wanted)
    for (const picture of [...others, this.wanted]) this.addCircling(picture, pictures.indexOf(picture))
  }

  private pictureOf(picture: number): Picture {
    // If each eye has a half of the screen, the images needn't differ in colour.
    if (this.layer.halves) {
      const frame = this.frames('rh_rhzxt_photos1')[picture]
      return [frame, frame]
    }
    const frames = this.frames('rh_rhzxt_photos')
    return [frames[2 * picture], frames[2 * picture + 1]]
  }

  /** A small distance between the two images, at random. */
  private separation() {
    return this.apart(1.5 * this.hScale(5 + LMVHelper.rnd(0, 19)))
  }

  private addMiddle() {
    const pair = this.set.add(this.pair(this.pictureOf(this.wanted)))
    Object.assign(pair, { x: this.width / 2, y: this.height / 2, spread: this.separation() })
    const images = [pair.leftEye, pair.rightEye]
    for (const image of images) image.height = image.width = this.hScale(101)
    this.set.every(100, () => this.pulse(images))
  }

  private pulse(images: Sprite[]) {
    const size = images[0].scaleY
    const share = (size * 768) / this.height
    if (share >= PULSE.largest) this.growing = false
    else if (share <= PULSE.smallest) this.growing = true
    const step = (PULSE.step * this.width) / 1024
    for (const image of images) image.scale = size + (this.growing ? step : -step)
  }

  private addCircling(picture: number, place: number) {
    const pair = this.set.add(this.pair(this.pictureOf(picture)))
    const size = (0.35 + 0.5 * Math.random()) / 2
    Object.assign(pair, { spread: this.separation(), scale: (size * this.height) / 768 })
    const edges = {
      left: this.width / 2 + this.hScale(track.left),
      top: this.hScale(track.top),
      right: this.width / 2 + this.hScale(track.right),
      bottom: this.hScale(track.bottom),
    }
    circle(this.set, pair, edges, place * this.hScale(GAP), this.hScale(this.byPrecision(SPEEDS)))
    this.set.press(pair, () => this.click(picture), { wanted: () => picture === this.wanted })
  }

  private click(picture: number) {
    if (picture !== this.wanted) return this.answer('wrong', -POINTS_LOST)
    this.answer('right', POINTS)
    if (this.round.details.right < this.round.details.target) this.layOut()
    else this.end('win')
  }
}
