import { LMVHelper } from '../../../core/helper.ts'
import { Group, Label, type Sprite } from '../../../stage/actor.ts'
import type { Numbers } from '../../../stage/panel.ts'
import { overlap } from '../../shared/contact.ts'
import { StagePictureGame } from '../../shared/stage-picture.ts'
import { board, corner, lives, scores } from './measures.ts'

const POINTS = 415
const LIVES = 3
const FISH = 3

/** Milliseconds. */
const times = { firstBats: 1000, nextBats: 6000, fish: 20_000, goal: 3000, cloud: 6000 }

/** Design pixels by which the bear sinks in a second. */
const SINK = 100
/** Design pixels by which a hop lifts the bear. */
const HOP = 30
/** The round is lost once the bear's top is less than this above the bottom, in design pixels. */
const WAVES = 270
/** Pixels a second at which things fly: design pixels for bats and fish, layer pixels for clouds and the goal. */
const PACE = 100

/** A bear hangs from balloons, sinks and hops, until the goal comes flying. */
export default class BalloonBear extends StagePictureGame {
  private panel!: Numbers<keyof typeof scores>
  private bear!: Sprite
  private lives!: Label
  private goal!: Sprite
  /** Lies behind all else that flies. */
  private clouds!: Group
  /** Holds bats, fish and the goal. */
  private air!: Group
  private bats = new Set<Sprite>()
  private fishes = new Set<Sprite>()
  private lastCloud = 0

  override create() {
    this.backdrop('jq_qqxx_background', this.width, this.height)
    const size = { width: this.width - this.hScale(48), height: this.hScale(122) }
    const waves = this.visit.add(this.art('jq_qqxx_wave', { x: this.hScale(24), y: this.hScale(625), ...size }))
    this.visit.animate(waves, this.frames('jq_qqxx_wave'), 24, { loop: true })
    this.clouds = this.visit.add(new Group())
    this.air = this.visit.add(new Group())
    this.visit.add(this.art('jq_qqxx_box', this.at(...board.corner)))
    this.visit.add(this.art('jq_qqxx_top', this.at(...corner)))
    this.panel = this.numbers(scores, { size: 30 })
    this.backdrop('jq_qqxx_border', this.width, this.height)
    this.lastCloud = 0
    super.create()
  }

  start() {
    this.openRound({ target: FISH })
    this.panel.write({ level: this.precision, score: 0 })
    this.bats.clear()
    this.fishes.clear()
    this.goal = this.play.add(this.art('jq_qqxx_end', { x: this.width }), this.air)
    this.bear = this.play.add(this.art(this.frames('jq_qqxx_bear')[11], this.at(-292, 0)))
    const type = { size: this.hScale(40), colour: '#fff', weight: 'normal' } as const
    this.lives = this.play.add(new Label(LIVES, type, { anchor: 0.5 }))
    this.play.press(null, () => this.hop(), { each: true })
    this.play.after(times.firstBats, () => this.sendBats())
    this.play.every(times.fish, () => this.addFish(), FISH)
    this.play.after(FISH * times.fish + times.goal, () => this.play.step(() => this.fly(this.goal, PACE)))
    this.play.step(() => this.goOn())
  }

  private hop() {
    this.bear.y = Math.max(this.bear.y - this.hScale(HOP), 0)
    const frames = this.frames('jq_qqxx_bear')
    this.play.animate(this.bear, [...frames.slice(4), ...frames.slice(0, 4)], 90)
  }

  private sendBats() {
    let wait = 0
    for (let k = 0; k < this.precision; k++) {
      wait += LMVHelper.rnd(1, 5) * 1000
      this.play.after(wait, () => this.addBat())
    }
    this.play.after(wait + times.nextBats, () => this.sendBats())
  }

  private addBat() {
    const y = LMVHelper.rnd(20, this.height - this.hScale(80))
    const bat = this.play.add(this.art('jq_qqxx_bat', { x: this.width, y }), this.air)
    this.play.animate(bat, this.frames('jq_qqxx_bat'), 24, { loop: true })
    this.bats.add(bat)
  }

  private addFish() {
    const place = { x: this.width - this.hScale(LMVHelper.rnd(50, 150)), y: this.hScale(LMVHelper.rnd(10, 300)) }
    this.fishes.add(this.play.add(this.art('jq_qqxx_fish', place), this.air))
  }

  /** Called on each step: adds a cloud every few seconds. A new round doesn't begin the wait anew. */
  private addCloud() {
    const { now } = this.visit
    if (now - this.lastCloud <= times.cloud) return
    this.lastCloud = now
    const place = { x: this.width, y: this.hScale(LMVHelper.rnd(10, 230)) }
    const cloud = this.play.add(this.art(`jq_qqxx_cloud${LMVHelper.rnd(0, 2)}`, place), this.clouds)
    this.play.step(() => this.fly(cloud, PACE))
  }

  private fly(thing: Sprite, pace: number) {
    thing.x -= pace / 60
  }

  private goOn() {
    this.addCloud()
    this.bear.y += this.hScale(SINK) / 60
    this.lives.x = this.bear.centerX - this.hScale(lives.left)
    this.lives.y = this.bear.centerY - this.hScale(lives.up)
    for (const flyers of [this.bats, this.fishes]) {
      for (const flyer of flyers) {
        this.fly(flyer, this.hScale(PACE))
        if (flyer.right < 0) this.take(flyer, flyers)
      }
    }
    if (this.height - this.bear.y < this.hScale(WAVES)) return this.round.lose()
    for (const bat of this.bats) if (this.play.live && overlap(this.bear, bat)) this.bump(bat)
    for (const fish of this.fishes) if (this.play.live && overlap(this.bear, fish)) this.eat(fish)
    if (this.play.live && Math.floor(this.bear.centerX) >= this.goal.centerX) this.round.win()
  }

  private take(flyer: Sprite, flyers: Set<Sprite>) {
    flyers.delete(flyer)
    flyer.remove()
  }

  private bump(bat: Sprite) {
    this.take(bat, this.bats)
    this.sound('jq_qqxx_error')
    const { details } = this.round
    details.wrong++
    this.lives.text = LIVES - details.wrong
    if (details.wrong === LIVES) this.round.lose()
  }

  private eat(fish: Sprite) {
    this.take(fish, this.fishes)
    this.sound('jq_qqxx_crash')
    this.round.details.right++
    this.scoreUp(POINTS)
    this.panel.write({ score: this.earned })
  }
}
