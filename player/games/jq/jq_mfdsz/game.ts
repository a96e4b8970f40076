import { Group, type Sprite } from '../../../stage/actor.ts'
import type { Numbers } from '../../../stage/panel.ts'
import { burst } from '../../shared/burst.ts'
import { StagePictureGame } from '../../shared/stage-picture.ts'
import { board, icons, scores } from './measures.ts'

/** Design pixels that the bee flies in a second, by precision. The lengths below are design pixels, too. */
const speedArr = [180, 230, 280, 330, 380]

/** How many rollers must be stacked. They look like honey pots. */
const count = 7
/** How near to the middle of the tower's top a roller must fall to land. */
const LANDS = 40
/** How near to the middle of the tower's top a roller must fall to earn the points for precision. */
const PRECISE = 5
const scoreAdd = { ordinary: 40, precise: 60 }

/** How much higher each roller stands than the one below it. */
const LAYER = 74
const GROUND = 664
/** How far from the middle line the bee turns round. */
const TURN = 412
const START = -8
const CARRIED = 146

/** A bee flies to and fro with rollers and lets them go onto a tower. */
export default class HoneyTower extends StagePictureGame {
  private panel!: Numbers<keyof typeof scores>
  private bee!: Group
  private body!: Sprite
  /** Pixels that the bee flies in a step, negative to the left. */
  private speed = 0
  /** Rollers, from the ground up. */
  private tower: Sprite[] = []
  /** The roller that the bee holds. */
  private drop?: Sprite

  override create() {
    this.stagePicture('jq_mfdsz_bg', 1.9 * this.designWidth)
    this.addClouds()
    this.bee = this.visit.add(new Group({ x: this.at(START, 0).x }))
    const wings = this.bee.add(this.art('jq_mfdsz_wing', { y: this.hScale(100), anchor: 0.5 }))
    this.visit.animate(wings, this.frames('jq_mfdsz_wing'), 20, { loop: true })
    this.body = this.bee.add(this.art('jq_mfdsz_body', { y: this.hScale(80), anchor: 0.5 }))
    this.visit.add(this.art('jq_mfdsz_light', { ...this.at(...board.middle), anchor: 0.5 }))
    this.visit.add(this.art('jq_mfdsz_top', { ...this.at(...icons.middle), anchor: 0.5 }))
    this.panel = this.numbers(scores, { size: 34 })
    super.create()
  }

  private addClouds() {
    const add = (key: string, x: number, y: number) =>
      this.visit.add(this.art(key, { x: this.wScale(x), y: this.hScale(y), anchor: 0.5 }))
    const pass = (cloud: Sprite) => this.visit.tween(cloud, { x: -cloud.width / 2 }, 90_000, { repeat: Infinity })
    pass(add('jq_mfdsz_cloud1', 1161, 106))
    const second = add('jq_mfdsz_cloud2', 238, 280)
    const comeBack = () => {
      second.x = this.width + second.width
      pass(second)
    }
    this.visit.tween(second, { x: -second.width / 2 }, 25_000, { done: comeBack })
  }

  start() {
    const round = this.openRound({ target: count })
    this.panel.write({ level: this.precision, score: 0 })
    this.speed = (this.height * this.byPrecision(speedArr)) / 768 / 60
    this.tower = [this.addRoller(this.at(START, 0).x, 680)]
    this.takeRoller()
    round.step(() => this.fly())
    round.press(null, () => this.letGo())
  }

  private addRoller(x: number, y: number) {
    return this.round.add(this.art('jq_mfdsz_roller', { x, y: this.hScale(y), anchor: 0.5 }))
  }

  private takeRoller() {
    this.drop = this.addRoller(this.bee.x, CARRIED)
    this.visit.animate(this.body, this.frames('jq_mfdsz_body').slice(0, 1), 30)
  }

  private fly() {
    this.bee.x += this.speed
    const aside = this.bee.x - this.width / 2
    if (Math.abs(aside) >= this.hScale(TURN)) this.speed = -Math.sign(aside) * Math.abs(this.speed)
    if (this.drop) this.drop.x = this.bee.x
  }

  private letGo() {
    const roller = this.drop
    if (!roller) return
    this.drop = undefined
    this.visit.animate(this.body, this.frames('jq_mfdsz_body'), 30)
    const top = this.tower.at(-1)!
    const aside = Math.abs(roller.x - top.x)
    if (aside < this.hScale(LANDS)) {
      const y = top.y - this.hScale(LAYER)
      const ms = (y - roller.y) / Math.max(this.hScale(1), 1)
      this.round.tween(roller, { y }, ms, { done: () => this.land(roller, aside < this.hScale(PRECISE)) })
    } else {
      this.round.details.wrong++
      this.round.tween(roller, { y: this.hScale(GROUND) }, 1000, { done: () => this.miss(roller) })
    }
  }

  private land(roller: Sprite, precisely: boolean) {
    this.sound('jq_mfdsz_correct')
    if (precisely) for (const { x, y } of [roller, this.tower.at(-1)!]) this.shine(x, y)
    this.tower.push(roller)
    const { details } = this.round
    details.right++
    this.scoreUp(precisely ? scoreAdd.precise : scoreAdd.ordinary)
    this.panel.write({ score: this.earned })
    if (details.right < count) this.takeRoller()
    else this.round.win()
  }

  private shine(x: number, y: number) {
    burst(this, this.art('jq_mfdsz_star', { x, y, anchor: 0.5 }), this.frames('jq_mfdsz_star'), 20)
  }

  private miss(roller: Sprite) {
    this.sound('jq_mfdsz_wrong')
    roller.remove()
    const { x, y } = roller
    const splash = this.play.add(this.art('jq_mfdsz_miss', { x, y, anchorX: 0.25, anchorY: 0.5 }))
    this.play.animate(splash, this.frames('jq_mfdsz_miss'), 10, { done: () => this.round.lose() })
  }
}
