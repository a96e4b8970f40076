import { LMVHelper } from '../../../core/helper.ts'
import { Group, type Point } from '../../../stage/actor.ts'
import type { Numbers } from '../../../stage/panel.ts'
import type { Scope } from '../../../stage/scope.ts'
import { followFinger } from '../../shared/follow-finger.ts'
import { StagePictureGame } from '../../shared/stage-picture.ts'
import { BODY, field, panel, scores } from './measures.ts'

/** By precision. An eaten creature adds its `scale`, divided by this, to the blob's `currScale`. */
const rateArr = [20, 23, 30, 40, 50]
/** Points for each 10% of growth on the panel, by precision. */
const scoreArr = [120, 120, 120, 150, 180]

/** How near the pointer must come to the blob's middle to pick it up, in design pixels across and down. */
const NEAR = { mouse: 18, finger: 60 }

/** The blob's `currScale` at first. Above 1 the round is won. */
const START = 0.5
const SPAWN = 800

/** A creature that swims by. */
interface Fan {
  life: Scope
  whole: Group
  /** Width and height, in layer pixels. */
  side: number
  scale: number
  isGreen: boolean
  /** Layer pixels a step. */
  speed: number
}

/** A blob follows the pointer, eats what is small and grows. */
export default class GrowingBlob extends StagePictureGame {
  private panel!: Numbers<keyof typeof scores>
  /** Clips creatures at the edges of the field. */
  private water!: Group
  private player!: Group
  private currScale = START
  /** The creatures of a round, once the blob has been picked up. */
  private swarm?: Scope
  private fans: Fan[] = []
  /** Where the pointer was last: the blob moves only when the pointer does. */
  private seen: Point = { x: 0, y: 0 }

  override create() {
    this.stagePicture('jq_fkcfk_stage')
    this.backdrop('jq_fkcfk_bg', this.hScale(1026), this.hScale(770))
    this.visit.add(this.art('jq_fkcfk_top', { ...this.at(...panel.middle), anchor: 0.5 }))
    this.panel = this.numbers(scores, { size: 36 })
    const { x, y } = this.at(field.left, field.top)
    const clip = new Path2D()
    clip.rect(x, y, this.hScale(field.width), this.hScale(field.height))
    this.water = this.visit.add(new Group({ clip }))
    this.player = this.water.add(
      this.creature(this.visit, 'player', { playereye: [0, -22, 12], playermouth: [0, 34, 12] }),
    )
    super.create()
  }

  /** A body with moving parts: how far they are from its middle, in pixels of the file, and their frames a second. */
  private creature(scope: Scope, body: string, parts: Record<string, [x: number, y: number, fps: number]>) {
    const whole = new Group()
    whole.add(this.sprite(`jq_fkcfk_${body}`, { anchor: 0.5 }))
    for (const [part, [x, y, fps]] of Object.entries(parts)) {
      const key = `jq_fkcfk_${part}`
      scope.animate(whole.add(this.sprite(key, { x, y, anchor: 0.5 })), this.frames(key), fps, { loop: true })
    }
    return whole
  }

  start() {
    const round = this.openRound()
    this.panel.write({ level: this.precision, score: 0, growth: '0%' })
    this.currScale = START
    this.swarm = undefined
    this.fans = []
    Object.assign(this.player, { x: this.width / 2, y: this.height / 2, scale: this.side / BODY })
    this.seen = { ...this.layer.input.pointer }
    round.press(null, press => this.pickUp(press), { by: 'mouse', each: true })
    followFinger(round, this.player, { move: to => this.moveTo(to), hold: (isHeld, at) => isHeld && this.pickUp(at) })
    round.step(() => this.follow())
    round.step(() => this.goOn())
  }

  /** Layer pixels of the blob's side. */
  private get side() {
    return this.hScale(36 * (START + this.currScale))
  }

  /** Picks the blob up if the pointer is near it, but doesn't move it yet. */
  private pickUp({ x, y }: Point) {
    this.seen = { x, y }
    const near = this.hScale(NEAR[this.layer.input.pointer.by])
    if (this.swarm || Math.abs(x - this.player.x) > near || Math.abs(y - this.player.y) > near) return
    this.swarm = this.round.part()
    this.addFan()
    this.swarm.every(SPAWN, () => this.addFan())
  }

  private goOn() {
    for (const fan of this.fans) {
      fan.whole.x += fan.speed
      if (fan.whole.x < 0 || fan.whole.x > this.width) this.remove(fan)
    }
    for (const fan of this.fans) if (this.round.live && this.touches(fan)) this.hitFan(fan)
  }

  /** A mouse that comes near the blob picks it up and leads it, without a press. */
  private follow() {
    const { x, y, by } = this.layer.input.pointer
    if (by === 'finger' || (x === this.seen.x && y === this.seen.y)) return
    this.pickUp({ x, y })
    this.moveTo({ x, y })
  }

  /** The blob stays where it is if part of it would leave the field. */
  private moveTo(to: Point) {
    const half = this.side / 2
    const { x: left, y: top } = this.at(field.left, field.top)
    const right = this.width / 2 + this.hScale(324)
    const bottom = this.height - this.hScale(108)
    const isInside = to.x >= left + half && to.x <= right - half && to.y >= top + half && to.y <= bottom - half
    if (this.swarm && isInside) Object.assign(this.player, to)
  }

  private addFan() {
    const pace = LMVHelper.rnd(1, 20) / 10
    const fromLeft = LMVHelper.rnd(0, 1) === 0
    const c = LMVHelper.rnd(1, 10) / 10
    const isGreen = c <= 0.4
    const scale = 0.5 + (isGreen ? -0.5 : 0.5) * c
    const side = this.hScale(80 * scale)
    const [top, bottom] = [this.hScale(field.top) + side / 2, this.height - this.hScale(108) - side / 2]
    const life = this.swarm!.part()
    const whole = isGreen
      ? this.creature(life, 'green', { greeneye: [0, -10, 15] })
      : this.creature(life, 'red', { redeye: [-42, -8, 15], redeyebrow: [-42, -40, 15], redeye1: [42, -8, 15] })
    const y = LMVHelper.rnd(Math.ceil(top), Math.floor(bottom))
    Object.assign(whole, { x: fromLeft ? 0 : this.width, y, scale: side / BODY })
    life.add(whole, this.water)
    const speed = ((fromLeft ? 1 : -1) * (this.hScale(50) + pace * this.hScale(30))) / 60
    this.fans.push({ life, whole, side, scale, isGreen, speed })
  }

  private touches({ whole, side }: Fan) {
    const apart = (this.side + side) / 2
    return Math.abs(whole.x - this.player.x) < apart && Math.abs(whole.y - this.player.y) < apart
  }

  private hitFan(fan: Fan) {
    const { details } = this.round
    if (!fan.isGreen) {
      details.wrong++
      this.sound('jq_fkcfk_crash')
      return this.end('lose')
    }
    this.remove(fan)
    this.sound('jq_fkcfk_bite')
    const level = this.precision - 1
    const growth = fan.scale / rateArr[level]
    details.right++
    this.scoreUp(Math.floor(scoreArr[level] * growth * 20))
    this.currScale += growth
    this.player.scale = this.side / BODY
    const isGrown = this.currScale > 1
    const percent = isGrown ? 100 : Math.floor(2 * (100 * this.currScale - 50))
    details.rate = percent / 100
    this.panel.write({ score: this.earned, growth: `${percent}%` })
    if (isGrown) this.end('win')
  }

  private remove(fan: Fan) {
    this.fans = this.fans.filter(other => other !== fan)
    fan.life.end()
  }

  private end(how: 'win' | 'lose') {
    this.swarm!.end()
    this.round[how]()
  }
}
