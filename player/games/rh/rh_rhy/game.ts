import { LMVHelper } from '../../../core/helper.ts'
import { Group, type Pose, type Sprite } from '../../../stage/actor.ts'
import type { DepthPair } from '../../../stage/depth-pair.ts'
import { onDoubleTap, onKey } from '../../shared/directions.ts'
import { FusionGame, type Picture } from '../fusion.ts'

const PICTURES = 5
const ATTEMPTS = 3
const POINTS = 1000
/** Milliseconds. */
const FADE = 1000

/** A slider pulls a picture apart until the patient sees two. Whoever has tried three times has won. */
export default class HowFarApart extends FusionGame {
  private picture!: DepthPair
  private slider!: Group
  private knob!: Sprite
  private countdown!: Group
  private number!: Sprite
  /** Whether the knob has been let go in this attempt. */
  private hasPulled = false
  /** Once the patient has seen the last picture, the highest level shows any picture. */
  private lastPictureSeen = false

  /** All pictures have the background's scale. */
  private get artScale() {
    return this.height / this.layer.files.frame('rh_rhy_bg').height
  }

  /** How far the knob goes to the left and to the right. */
  private get track() {
    const [track] = this.slider.actors
    const margin = 0.6 * this.knob.width
    return { left: track.left + margin, right: track.right - margin }
  }

  override create() {
    this.ground('rh_rhy_bg')
    this.addSlider()
    this.addCountdown()
    onKey(this, { confirm: 'Space' }, () => {}, { letGo: () => this.confirm() })
    onDoubleTap(this, () => this.confirm())
    super.create()
  }

  private art(key: string, pose: Pose) {
    return this.sprite(key, { scale: this.artScale, anchor: 0.5, ...pose })
  }

  private addSlider() {
    this.slider = this.visit.add(new Group())
    const place = { x: this.width / 2, y: this.height - this.hScale(34.5), anchorY: 1 }
    const track = this.slider.add(this.art('rh_rhy_button_bg', place))
    this.knob = this.slider.add(this.art('rh_rhy_button', { y: track.centerY }))
  }

  private addCountdown() {
    this.countdown = this.visit.add(new Group({ y: this.hScale(64) }))
    const words = this.countdown.add(this.art('rh_rhy_text', {}))
    this.number = this.countdown.add(this.art('rh_rhy_number', { anchorX: 0 }))
    words.x = (this.width - this.number.width) / 2
    this.number.x = words.right + this.number.width / 2
  }

  start() {
    const round = this.openRound({ target: ATTEMPTS })
    this.showPicture()
    Object.assign(this.slider, { visible: false, alpha: 0 })
    this.countdown.alpha = 1
    round.animate(this.number, this.frames('rh_rhy_number'), 1, { done: () => this.showSlider() })
    const { left, right } = this.track
    round.drag(this.knob, {
      within: { left, right, top: this.knob.y, bottom: this.knob.y },
      start: () => this.press(true),
      move: ({ x }) => this.pull(x),
      drop: () => {
        this.press(false)
        this.hasPulled = true
      },
      interrupted: () => this.press(false),
    })
    this.begin()
  }

  /** The eyes' pictures may differ even if each eye has a half of the screen. */
  protected override pair([red, blue]: Picture) {
    return this.images(red, blue)
  }

  private showPicture() {
    this.openSet()
    const level = this.choosePicture()
    const [red, blue] = [0, 1].map(eye => this.layer.files.frame(`rh_rhy_lv${level}_${eye}`))
    const size = { width: red.width * this.artScale, height: red.height * this.artScale }
    this.picture = this.set.add(this.fused([red, blue], { x: this.width / 2, y: this.height / 2 }, 0, size))
  }

  private choosePicture() {
    const level = this.precision
    if (level < PICTURES) return level
    if (this.lastPictureSeen) return LMVHelper.rnd(1, PICTURES)
    this.lastPictureSeen = true
    return PICTURES
  }

  private showSlider() {
    this.slider.visible = true
    this.round.tween(this.slider, { alpha: 1 }, FADE)
    this.round.tween(this.countdown, { alpha: 0 }, FADE)
  }

  private begin() {
    this.hasPulled = false
    this.press(false)
    this.pull(this.track.left)
  }

  private press(isPressed: boolean) {
    this.knob.frame = this.frames('rh_rhy_button')[isPressed ? 1 : 0]
  }

  private pull(x: number) {
    this.knob.x = x
    this.picture.spread = this.apart(Math.round(x - this.track.left))
  }

  private confirm() {
    if (!this.hasPulled || this.slider.alpha < 1) return
    const { details } = this.round
    details.finish++
    if (details.finish < ATTEMPTS) return this.begin()
    this.scoreUp(POINTS)
    this.set.end()
    this.end('win')
  }
}
