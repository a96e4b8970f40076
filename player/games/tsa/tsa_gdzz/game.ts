import { LMVGame } from '../../../core/game.ts'
import { LMVHelper } from '../../../core/helper.ts'
import { LMV } from '../../../core/lmv.ts'
import { type Eye, Group, type Point, type Sprite } from '../../../stage/actor.ts'
import type { Press } from '../../../stage/input.ts'
import type { Scope } from '../../../stage/scope.ts'
import { boxFrame } from '../../shared/box-frame.ts'
import { type Box, fitInside, keepInside, overlap } from '../../shared/contact.ts'
import { weakerEye } from '../../shared/eye-share.ts'
import { addPen } from '../../shared/pen.ts'
import { parted, partedByColour, seenBy } from '../eyes.ts'

/**
 * By precision. `push` is the speed that a push adds along each axis, in design pixels in 200 ms; `patience` the
 * milliseconds for which the point may be off the circle.
 */
const levels = [
  { push: 8, patience: 2000 },
  { push: 10, patience: 1800 },
  { push: 12, patience: 1500 },
  { push: 14, patience: 1200 },
  { push: 16, patience: 800 },
]

const SECONDS = 31
const POINTS = 15
/** Share of its speed that the circle still has after a second. */
const KEPT = 0.9
/** How far above a finger the point is led, in design pixels: beneath the finger it would be hidden. */
const ABOVE_FINGER = 50

/**
 * The patient keeps a point on a drifting circle. Without the pattern each eye sees one of the two, and the eyes swap
 * after ten and after twenty seconds.
 */
export default class CircleTracking extends LMVGame {
  /** All art has one scale; the background gives it. */
  private artScale!: number
  private box!: Box
  /** Lies behind the frame, which hides the circle where it leaves the box: on the frame both eyes would see it. */
  private inside!: Group
  private circle!: Sprite
  private point!: Sprite
  /** An arrow and a light that show the patient how to begin, and then vanish. */
  private hints: Sprite[] = []
  private circleEye!: Eye
  private speed = { x: 0, y: 0 }
  /** Runs while the point is off the circle. */
  private astray?: Scope

  private get level() {
    return this.byPrecision(levels)
  }

  override create() {
    this.artScale = this.height / this.layer.files.frame('tsa_gdzz_bg').height
    // Touch devices have only the picture for red/blue glasses.
    const content = this.layer.halves && !LMV.touchDevice ? 'tsa_gdzz_content' : 'tsa_gdzz_content_hl'
    const [width, height] = this.sizeOf(content)
    const [left, top] = [(this.width - width) / 2, (this.height - height) / 2]
    this.box = { left, top, right: left + width, bottom: top + height }
    const show = (key: string) => this.backdrop(key, ...this.sizeOf(key))
    if (parted()) for (const key of ['tsa_gdzz_bg', content]) show(key)
    this.inside = this.visit.add(new Group())
    if (parted()) show('tsa_gdzz_frame')
    else this.visit.add(boxFrame(this.box, { line: this.hScale(4), colour: '#00ffff', rim: '#3b2a52' }))
    addPen(this.layer, 'tsa_gdzz_cursor', { point: [0, 0], showsPress: false, scale: this.artScale })
    super.create()
  }

  private sizeOf(key: string) {
    const { width, height } = this.layer.files.frame(key)
    return [Math.round(width * this.artScale), Math.round(height * this.artScale)] as const
  }

  start() {
    this.openRound({ target: 30 })
    this.speed = { x: 0, y: 0 }
    this.astray = undefined
    const arrow = this.art('arrow', this.width / 2)
    this.circle = this.art('circle', 0)
    this.circle.x = arrow.left - this.circle.width / 2
    this.point = this.art('point', 0)
    this.point.x = arrow.right + this.point.width / 2
    const light = this.art('light', this.point.x)
    this.hints = [arrow, light]
    this.play.animate(arrow, this.frames('tsa_gdzz_arrow'), 25, { loop: true })
    this.play.animate(light, this.frames('tsa_gdzz_light'), 25, { loop: true })
    this.showCircleTo(weakerEye() ?? LMVHelper.pick(['left', 'right']))

    this.play.drag(this.point, {
      start: press => {
        if (press.by === 'mouse') return
        this.putPoint(this.aboveFinger(press))
        Object.assign(light, { x: this.point.x, y: this.point.y })
      },
      move: (_, press) => this.lead(press),
    })
  }

  private art(name: string, x: number) {
    const place = { x, y: this.height / 2, anchor: 0.5, scale: this.artScale }
    return this.play.add(this.sprite(`tsa_gdzz_${name}`, place), this.inside)
  }

  /** In frame 0 the circle has the right eye's colour and the point the left eye's, in frame 1 it's the reverse. */
  private showCircleTo(eye: Eye) {
    const { circle, point } = this
    this.circleEye = eye
    const look = partedByColour() ? '_hl' : ''
    const frame = eye === 'left' || (parted() && this.layer.halves) ? 1 : 0
    const other = eye === 'left' ? 'right' : 'left'
    Object.assign(circle, { frame: this.frames(`tsa_gdzz_circle${look}`)[frame], ...seenBy(eye) })
    Object.assign(point, { frame: this.frames(`tsa_gdzz_point${look}`)[frame], ...seenBy(other) })
    for (const hint of this.hints) hint.eye = point.eye
  }

  /** A place above the finger, but inside the box: else the finger couldn't take the point away from an edge. */
  private aboveFinger({ x, y }: Point) {
    return fitInside({ x, y: y - this.hScale(ABOVE_FINGER) }, this.point, this.box)
  }

  /** Moves the point with the pointer. A pointer that has outrun the point must come back for it. */
  private lead(press: Press) {
    if (this.hints.length) this.begin()
    const to = press.by === 'finger' ? this.aboveFinger(press) : press
    // A finger leads the point from below. To take the point up again, it may also touch the point itself.
    if ([to, press].some(place => this.point.at(place, () => true))) this.putPoint(to)
  }

  private putPoint({ x, y }: Point) {
    const inside = fitInside({ x, y }, this.point, this.box)
    if (inside.x === x && inside.y === y) Object.assign(this.point, inside)
  }

  private begin() {
    for (const hint of this.hints) hint.remove()
    this.hints = []
    this.play.every(1000, () => this.tick())
    this.play.every(10_000, () => this.showCircleTo(this.circleEye === 'left' ? 'right' : 'left'), 2)
    this.play.step(() => this.drift())
    this.play.step(() => this.watch())
  }

  private tick() {
    const { details } = this.round
    this.scoreUp(POINTS)
    details.u_time++
    if (details.u_time === SECONDS) return this.round.win()
    const push = 5 * this.hScale(this.level.push)
    this.speed.x += LMVHelper.pick([-push, push])
    this.speed.y += LMVHelper.pick([-push, push])
  }

  private drift() {
    const { circle, speed } = this
    const area = { ...this.box, bottom: this.box.bottom + this.hScale(6) }
    speed.x *= KEPT ** (1 / 60)
    speed.y *= KEPT ** (1 / 60)
    circle.x += speed.x / 60
    circle.y += speed.y / 60
    keepInside(speed, circle, area)
    Object.assign(circle, fitInside(circle, circle, area))
  }

  private watch() {
    if (!overlap(this.circle, this.point)) {
      this.astray ??= this.goAstray()
      return
    }
    this.astray?.end()
    this.astray = undefined
    this.circle.visible = true
  }

  /** The circle blinks until the point is back on it, or the round is lost. */
  private goAstray() {
    const { circle } = this
    const astray = this.play.part()
    astray.after(this.level.patience, () => this.round.lose())
    astray.every(800, () => {
      circle.visible = false
      astray.after(100, () => (circle.visible = true))
    })
    return astray
  }
}
