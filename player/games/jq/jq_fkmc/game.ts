import { LMVHelper } from '../../../core/helper.ts'
import { Group, type Sprite } from '../../../stage/actor.ts'
import type { Numbers } from '../../../stage/panel.ts'
import { overlap } from '../../shared/contact.ts'
import { StagePictureGame } from '../../shared/stage-picture.ts'
import { corner, scores, top } from './measures.ts'

/** How many flies may reach the flower. */
const errors = 2
const POINTS = 7
const POINTS_LOST = 5

/** Flies make for the flower and are swatted on their way. */
export default class SaveTheFlower extends StagePictureGame {
  private panel!: Numbers<keyof typeof scores>
  private flower!: Sprite
  private air!: Group
  private readonly flies = new Set<Sprite>()

  override create() {
    this.stagePicture('jq_fkmc_stage')
    this.background('jq_fkmc_background')
    this.visit.add(this.art('jq_fkmc_top', this.at(...corner)))
    this.panel = this.numbers(scores, { size: 30 })
    const clip = new Path2D()
    clip.rect(0, this.hScale(top), this.width, this.height)
    this.air = this.visit.add(new Group({ clip }))
    const ground = { x: this.width / 2, y: this.height - this.hScale(43) }
    this.flower = this.visit.add(this.art('jq_fkmc_flower', { ...ground, anchorX: 0.5, anchorY: 1 }))
    super.create()
  }

  start() {
    const count = 8 + 2 * (this.precision - 1)
    this.openRound({ target: count - errors })
    this.panel.write({ level: this.precision, score: 0, right: 0, wrong: 0 })
    this.flies.clear()
    for (let n = 1; n <= count; n++) this.addFly(n < count / 2 ? -412 : 0)
    this.play.step(() => this.land())
    const buzz = this.layer.sounds.play('jq_fkmc_noise', { loop: true })
    this.play.onEnd(() => buzz.stop())
  }

  /** Adds a fly that sets out from the top of one half of the board, whose left edge is `from`. */
  private addFly(from: number) {
    const [left, right] = [from, from + 412].map(across => Math.round(this.at(across, 0).x))
    const place = { x: LMVHelper.rnd(left, right), y: this.hScale(10) }
    const fly = this.play.add(this.art('jq_fkmc_fly', { ...place, angle: 180, anchor: 0.5 }), this.air)
    this.flies.add(fly)
    this.play.animate(fly, this.frames('jq_fkmc_fly'), 30, { loop: true })
    this.play.tween(fly, { x: this.flower.x, y: this.flower.y }, LMVHelper.rnd(10_000, 13_000))
    this.play.press(fly, () => this.swat(fly), { wanted: () => true })
  }

  private swat(fly: Sprite) {
    const { details } = this.round
    details.right++
    this.scoreUp(POINTS)
    this.sound('jq_fkmc_hit')
    this.panel.write({ score: this.earned, right: details.right })
    this.remove(fly)
  }

  private land() {
    for (const fly of this.flies) if (this.play.live && overlap(fly, this.flower)) this.reach(fly)
  }

  private reach(fly: Sprite) {
    const { details } = this.round
    details.wrong++
    this.scoreDown(POINTS_LOST)
    this.panel.write({ score: this.earned, wrong: details.wrong })
    if (details.wrong > errors) this.round.lose()
    else this.remove(fly)
  }

  private remove(fly: Sprite) {
    this.flies.delete(fly)
    fly.remove()
    if (!this.flies.size) this.round.win()
  }
}
