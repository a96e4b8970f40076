import { LMVHelper } from '../../../core/helper.ts'
import type { Point, Sprite } from '../../../stage/actor.ts'
import type { Numbers } from '../../../stage/panel.ts'
import { overlap } from '../../shared/contact.ts'
import { goalOf } from '../../shared/follow-finger.ts'
import { StagePictureGame } from '../../shared/stage-picture.ts'
import { panel, scores } from './measures.ts'

const POINTS = 15

/** In layer pixels: smaller things could hardly be told apart. */
const SMALLEST = 12

/** Things of kind 1 and 3 are caught, those of kind 2 and 4 must not be touched. */
const isGood = (kind: number) => kind % 2 === 1

/** A thing that flies past. */
interface Fan {
  sprite: Sprite
  kind: number
  /** Layer pixels a step. */
  speed: Point
}

/** A pinwheel follows the pointer and catches what flies past. */
export default class Pinwheel extends StagePictureGame {
  private panel!: Numbers<keyof typeof scores>
  private pointer!: Sprite
  private goal!: () => Point
  private fans: Fan[] = []
  private begun = false

  override create() {
    this.stagePicture('jq_hfk_stage')
    this.background('jq_hfk_bg')
    this.visit.add(this.art('jq_hfk_top', { ...this.at(...panel.middle), anchor: 0.5 }))
    this.panel = this.numbers(scores, { size: 36 })
    const size = { width: this.hScale(30), height: this.hScale(30) }
    this.pointer = this.visit.add(this.art('jq_hfk_pointer', { ...size, anchor: 0.5 }))
    super.create()
  }

  start() {
    const round = this.openRound({ target: 15 + 10 * (this.precision - 1) })
    this.panel.write({ level: this.precision, score: 0 })
    Object.assign(this.pointer, { x: this.width / 2, y: this.height / 2, angle: 0 })
    this.fans = []
    this.begun = false
    round.press(null, () => this.begin(), { each: true })
    this.goal = goalOf(round, this.pointer, () => this.begin())
  }

  private begin() {
    if (this.begun) return
    this.begun = true
    this.addFan()
    this.round.every(500 - 50 * (this.precision - 1), () => this.addFan())
    this.round.step(() => this.goOn())
  }

  /** Adds a thing that flies straight across from one of the four edges. */
  private addFan() {
    const kind = LMVHelper.rnd(1, 4)
    const side = Math.max(this.hScale(80) / 2 - this.hScale(5 * LMVHelper.rnd(1, 6)), SMALLEST)
    const pace = (this.hScale(80) * LMVHelper.rnd(1, 2) + this.hScale(30) * (this.precision - 1)) / 60
    const [across, down] = [this.hScale(312), this.hScale(100)]
    const x = LMVHelper.rnd(Math.round(this.width / 2) - across, Math.round(this.width / 2) + across)
    const y = LMVHelper.rnd(down, this.height - down)
    const { dx, dy, ...place } = LMVHelper.pick([
      { x, y: 0, dx: 0, dy: pace },
      { x, y: this.height, dx: 0, dy: -pace },
      { x: 0, y, dx: pace, dy: 0 },
      { x: this.width, y, dx: -pace, dy: 0 },
    ])
    const pose = { ...place, width: side, height: side, anchor: 0.5 }
    const sprite = this.round.add(this.art(`jq_hfk_fan${kind}`, pose))
    this.fans.push({ sprite, kind, speed: { x: dx, y: dy } })
    this.pointer.toFront()
  }

  private goOn() {
    this.follow()
    for (const { sprite, speed } of this.fans) {
      sprite.x += speed.x
      sprite.y += speed.y
    }
    const layer = { left: 0, top: 0, right: this.width, bottom: this.height }
    for (const fan of this.fans) {
      if (!this.round.live) return
      if (!overlap(fan.sprite, layer)) this.remove(fan)
      else if (overlap(fan.sprite, this.pointer)) this.touch(fan)
    }
  }

  /** On each step the pinwheel goes a sixth of the way that is left, so it slows down as it comes near its goal. */
  private follow() {
    const goal = this.goal()
    const [dx, dy] = [goal.x - this.pointer.x, goal.y - this.pointer.y]
    this.pointer.angle++
    if (Math.hypot(dx, dy) <= this.hScale(10)) return
    this.pointer.x += dx / 6
    this.pointer.y += dy / 6
  }

  private touch(fan: Fan) {
    const { details } = this.round
    if (!isGood(fan.kind)) {
      details.wrong++
      this.sound('jq_hfk_crash')
      return this.end('lose')
    }
    this.remove(fan)
    details.right++
    this.scoreUp(POINTS)
    this.panel.write({ score: this.earned })
    this.sound('jq_hfk_bite')
    if (details.right === details.target) this.end('win')
  }

  private remove(fan: Fan) {
    this.fans = this.fans.filter(other => other !== fan)
    fan.sprite.remove()
  }

  private end(how: 'win' | 'lose') {
    for (const { sprite } of this.fans) sprite.remove()
    this.round[how]()
  }
}
