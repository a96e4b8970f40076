import { LMVHelper } from '../../../core/helper.ts'
import { LMV } from '../../../core/lmv.ts'
import { Group, type Point, type Sprite } from '../../../stage/actor.ts'
import type { Frame } from '../../../stage/frame.ts'
import type { Numbers } from '../../../stage/panel.ts'
import { burst } from '../../shared/burst.ts'
import { overlap } from '../../shared/contact.ts'
import { StagePictureGame } from '../../shared/stage-picture.ts'
import { people } from './info.ts'
import { corner, front, scores } from './measures.ts'

/** By precision: how many windows a row has, and how many rows there are. */
const rows = [3, 3, 4, 4, 4]
/** By precision: seconds until another window opens. */
const countDown = [3, 3, 2, 2, 2]

const SECONDS = 60
const MISSES = 5
const POINTS = 30

/** Meals are thrown to whoever looks out of a window. */
export default class Takeaway extends StagePictureGame {
  private panel!: Numbers<keyof typeof scores>
  private deliveryMan!: Sprite
  private windows: Point[] = []
  /** Undefined until the first window opens, and invisible while none is open. */
  private openWindow?: { picture: Sprite; person: Sprite; whole: Group }
  /** The meal that is in the air, if any. */
  private food?: Sprite

  override create() {
    this.stagePicture('jq_pwm_stage')
    this.background('jq_pwm_background')
    this.visit.add(this.art('jq_pwm_top', this.at(...corner)))
    this.panel = this.numbers(scores, { size: 30, weight: 'bold' })
    this.deliveryMan = this.visit.add(this.art('jq_pwm_deliver', this.at(-122, 610)))
    super.create()
  }

  start() {
    const { game_precision: level } = LMV
    this.openRound({ target: 5 + 2 * (level - 1) })
    this.panel.write({ level, score: 0, right: 0, wrong: 0 })
    this.openWindow = this.food = undefined
    this.addWindows()
    this.play.every(countDown[level - 1] * 1000, () => this.showWindow())
    this.play.after(SECONDS * 1000, () => this.round.lose())
    this.play.press(null, press => this.throwTo(press), { wanted: at => this.isWanted(this.foodAt(at)) })
  }

  /** In a large grid windows are smaller. */
  private get windowScale() {
    return this.height / 768 / (this.byPrecision(rows) === 3 ? 2 : 2.5)
  }

  private addWindows() {
    const n = this.byPrecision(rows)
    const [width, height] = [front.width, front.height].map(length => Math.floor(this.hScale(length) / n))
    const { x, y } = this.at(front.left, front.top)
    this.windows = Array.from({ length: n * n }, (_, k) => ({
      x: x + (Math.floor(k / n) + 0.5) * width,
      y: y + ((k % n) + 0.5) * height,
    }))
    for (const place of this.windows) {
      this.play.add(this.sprite('jq_pwm_close', { ...place, scale: this.windowScale, anchor: 0.5 }))
    }
  }

  private showWindow() {
    const frames = this.layer.files.series(`jq_pwm_person${LMVHelper.pick(people)}`)
    this.openWindow ??= this.addOpenWindow(frames[0])
    const { whole, person } = this.openWindow
    Object.assign(whole, LMVHelper.pick(this.windows), { visible: true })
    this.play.animate(person, frames, 30, { loop: true })
  }

  private addOpenWindow(guest: Frame) {
    const whole = this.play.add(new Group({ scale: this.windowScale }))
    const picture = whole.add(this.sprite('jq_pwm_open', { anchor: 0.5 }))
    const person = whole.add(this.sprite(guest, { anchor: 0.5 }))
    whole.add(this.sprite('jq_pwm_request', { x: picture.width / 4, y: -picture.height / 4, anchor: 0.5 }))
    return { whole, picture, person }
  }

  private throwTo({ x, y }: Point) {
    if (this.food) return
    const frames = this.frames('jq_pwm_deliver')
    this.visit.animate(this.deliveryMan, [...frames, frames[0]], 20)
    const food = this.play.add(this.foodAt(this.at(-32, 620)))
    this.food = food
    this.play.tween(food, { x, y }, 200, { done: () => this.arrive(food) })
  }

  private foodAt({ x, y }: Point) {
    return this.art('jq_pwm_food', { x, y, anchor: 0.5 })
  }

  private isWanted(food: Sprite) {
    const { openWindow } = this
    return !!openWindow?.whole.visible && overlap(food, this.opening(openWindow))
  }

  private arrive(food: Sprite) {
    this.food = undefined
    food.remove()
    if (this.isWanted(food)) this.deliver(this.openWindow!)
    else this.miss(food)
  }

  /** Where on the layer the open window is. */
  private opening({ whole, picture }: { whole: Group; picture: Sprite }) {
    const [across, down] = [picture.width, picture.height].map(length => (length * whole.scaleX) / 2)
    return { left: whole.x - across, right: whole.x + across, top: whole.y - down, bottom: whole.y + down }
  }

  private deliver({ whole }: { whole: Group }) {
    whole.visible = false
    const { details } = this.round
    details.right++
    this.scoreUp(POINTS)
    this.panel.write({ score: this.earned, right: details.right })
    burst(this, this.art('jq_pwm_addScore', { x: whole.x, y: whole.y }), this.frames('jq_pwm_addScore'), 30)
    this.sound('jq_pwm_ding')
    if (details.right === details.target) this.round.win()
  }

  private miss({ x, y }: Point) {
    const { details } = this.round
    details.wrong++
    this.panel.write({ wrong: details.wrong })
    burst(this, this.art('jq_pwm_explode', { x, y, anchor: 0.5 }), this.frames('jq_pwm_explode'), 30)
    this.sound('jq_pwm_hit')
    if (details.wrong === MISSES) this.round.lose()
  }
}
