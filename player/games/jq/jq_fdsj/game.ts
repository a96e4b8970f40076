import { LMVHelper } from '../../../core/helper.ts'
import type { Sprite } from '../../../stage/actor.ts'
import type { Press } from '../../../stage/input.ts'
import type { Numbers } from '../../../stage/panel.ts'
import type { Scope } from '../../../stage/scope.ts'
import { burst } from '../../shared/burst.ts'
import { StagePictureGame } from '../../shared/stage-picture.ts'
import { bar, corner, launchers, scores } from './measures.ts'

/** Milliseconds until the next plate, by precision. After a hit it takes twice as long. */
const plateTime = [800, 600, 500, 300, 200]
/** How fast plates fly, by precision: a multiple of the slowest rate. */
const rate = [1, 1.1, 1.2, 1.3, 1.4]

/** Milliseconds for which the slowest plates come nearer, before they fly away for as long. */
const flyTime = 1500

const PLATES = 30
/** Design pixels by which a finger may miss a plate, since fingers are wide and plates are fast. */
const FINGER = 30
const POINTS = 19

/** Plates fly up one at a time, and are shot while they are in the air. */
export default class ClayPigeons extends StagePictureGame {
  private panel!: Numbers<keyof typeof scores>
  /** Plates still to come. */
  private rest = 0

  override create() {
    this.stagePicture('jq_fdsj_background', 1.9 * this.designWidth)
    this.visit.add(this.art('jq_fdsj_bar', this.at(...bar.corner)))
    this.visit.add(this.art('jq_fdsj_top', this.at(...corner)))
    this.panel = this.numbers(scores, { size: 30, weight: 'bold' })
    super.create()
  }

  start() {
    this.openRound({ target: 9 + 3 * (this.precision - 1) })
    this.rest = PLATES
    this.panel.write({ level: this.precision, right: 0, score: 0 })
    this.launch()
  }

  private launch() {
    this.panel.write({ rest: --this.rest })
    this.sound('jq_fdsj_fly')
    const flight = this.round.part()
    const size = this.height / 768 / 5
    const [across, down] = LMVHelper.pick(launchers)
    const plate = flight.add(this.sprite('jq_fdsj_plate', { ...this.at(across, down), scale: size }))
    flight.press(null, at => this.meets(plate, at) && this.hit(plate, flight), { each: true })
    const ms = flyTime / this.byPrecision(rate)
    const flyTo = (height: number, scale: number, done: () => void) => {
      const place = this.at(LMVHelper.rnd(100, 900) - 512, height)
      flight.tween(plate, { ...place, scaleX: scale, scaleY: scale }, ms, { done })
    }
    flyTo(LMVHelper.rnd(250, 330), 2 * size, () => flyTo(82, size, () => this.miss(flight)))
  }

  private meets({ centerX, centerY, width, height }: Sprite, { x, y, by }: Press) {
    const beside = by === 'finger' ? this.hScale(FINGER) : 0
    return Math.abs(x - centerX) <= width / 2 + beside && Math.abs(y - centerY) <= height / 2 + beside
  }

  private hit(plate: Sprite, flight: Scope) {
    const { centerX: x, centerY: y } = plate
    flight.end()
    burst(this, this.art('jq_fdsj_explode', { x, y, anchor: 0.5 }), this.frames('jq_fdsj_explode'), 24)
    this.sound('jq_fdsj_shoot')
    const { details } = this.round
    details.right++
    this.scoreUp(POINTS)
    this.panel.write({ right: details.right, score: this.earned })
    this.pause(() => this.goOn())
  }

  private miss(flight: Scope) {
    flight.end()
    this.round.details.wrong++
    this.goOn()
  }

  private goOn() {
    if (this.rest) return this.pause(() => this.launch())
    const { right, target } = this.round.details
    if (right >= target) this.round.win()
    else this.round.lose()
  }

  private pause(then: () => void) {
    this.round.after(this.byPrecision(plateTime), then)
  }
}
