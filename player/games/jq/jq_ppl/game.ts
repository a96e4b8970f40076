import type { Actor, Point, Sprite } from '../../../stage/actor.ts'
import type { Numbers } from '../../../stage/panel.ts'
import { BubbleShooter } from '../../shared/bubble-shooter.ts'
import { StagePictureGame } from '../../shared/stage-picture.ts'
import { drain } from '../../shared/time.ts'
import { bar, corner, field, muzzle, scores } from './measures.ts'

/** By precision. */
const levels = [
  { target: 750, seconds: 150 },
  { target: 900, seconds: 130 },
  { target: 1050, seconds: 120 },
  { target: 1200, seconds: 108 },
  { target: 1200, seconds: 92 },
]

const KINDS = 6
/** Points for each bubble that bursts or falls. */
const POINTS = 15
/** How far the cannon turns to the left and to the right, in degrees. */
const widest = { left: -60, right: 62 }

type Bubble = Sprite & { kind: number }

/** Bubbles are shot at others of their kind. */
export default class Bubbles extends StagePictureGame {
  private panel!: Numbers<keyof typeof scores>
  private bar!: Sprite
  private cannon!: Sprite
  private shooter!: BubbleShooter<Bubble>

  override create() {
    this.stagePicture('jq_ppl_stage')
    this.background('jq_ppl_bg')
    this.visit.add(this.art('jq_ppl_textBg', this.at(...corner)))
    this.bar = this.visit.add(this.art('jq_ppl_yellow', { ...this.at(...bar), anchor: 0.5 }))
    this.panel = this.numbers(scores, { size: 30 })

    // The cannon turns about a point below its picture: the middle of the ring.
    const { x } = this.at(...muzzle)
    this.cannon = this.visit.add(this.art('jq_ppl_battery', { x, anchorX: 0.5, anchorY: 1.2 }))
    this.cannon.y = this.hScale(695) + this.cannon.height / 5
    this.visit.add(this.art('jq_ppl_circle', { ...this.at(...muzzle), anchor: 0.5 }))
    super.create()
  }

  start() {
    const { target, seconds } = this.byPrecision(levels)
    const round = this.openRound({ target })
    this.panel.write({ level: this.precision, score: 0, target })
    this.shooter = new BubbleShooter<Bubble>(round, {
      ...this.layOut(),
      kinds: KINDS,
      rows: 9,
      tooLow: field.tooLow,
      make: (kind, place) => this.bubble(kind, place),
      settled: (burst, fallen) => this.settle(burst, fallen),
    })
    round.step(() => this.aim())
    const wanted = () => this.shooter.loaded
    round.press(null, () => this.shoot(), { by: 'mouse', wanted })
    round.release(null, () => this.shoot(), { by: 'finger', wanted })
    drain(round, this.bar, seconds * 1000, () => round.lose())
  }

  private layOut() {
    const { x: left, y: top } = this.at(field.left, field.top)
    const width = this.hScale(field.width)
    const pitch = width / field.columns
    // A little less than a bubble's own radius, so that a shot may graze others and fly on.
    const radius = this.size / 3
    return {
      columns: field.columns,
      first: { x: left + pitch / 2, y: top + this.hScale(5) + pitch / 2 },
      pitch: { x: pitch, y: pitch },
      muzzle: this.at(...muzzle),
      speed: this.hScale(600),
      walls: { left: left + radius, right: left + width + radius - this.size, top: top + radius },
      reach: 2 * radius,
    }
  }

  private get size() {
    return this.hScale(55)
  }

  private bubble(kind: number, place: Point) {
    const look = this.layer.files.atlas('jq_ppl_ball')[`jq_ppl_instance ${10000 + 6 * kind}`]
    const sprite = this.sprite(look, { ...place, width: this.size, height: this.size, anchor: 0.5 })
    return this.round.add(Object.assign(sprite, { kind }))
  }

  private aim() {
    const { cannon } = this
    const { x, y } = this.layer.input.pointer
    const angle = (Math.atan2(x - cannon.x, cannon.y - y) * 180) / Math.PI
    cannon.angle = Math.min(Math.max(angle, widest.left), widest.right)
  }

  private shoot() {
    if (!this.shooter.loaded) return
    this.aim()
    this.sound('jq_ppl_shoot')
    this.shooter.shoot(this.cannon.angle)
  }

  private settle(burst: Bubble[], fallen: Bubble[]) {
    if (!burst.length) return
    const { round, visit } = this
    this.scoreUp(POINTS * (burst.length + fallen.length))
    this.panel.write({ score: this.earned })
    round.details.right++
    this.sound('jq_ppl_bomb')
    for (const bubble of burst) {
      const grown = { scaleX: 1.5 * bubble.scaleX, scaleY: 1.5 * bubble.scaleY, alpha: 0 }
      visit.tween<Actor>(bubble, grown, 500, { done: () => bubble.remove() })
    }
    round.after(500, () => {
      if (this.earned >= round.details.target || !this.shooter.comb.balls.length) round.win()
    })
  }
}
