import { LMVGame } from '../../../core/game.ts'
import { LMVHelper } from '../../../core/helper.ts'
import { Group, type Sprite } from '../../../stage/actor.ts'
import type { Panel } from '../../../stage/panel.ts'
import { inTurn } from '../../shared/in-turn.ts'
import { numberEnds } from '../../shared/scoreboard.ts'
import { countdown } from '../../shared/time.ts'

/**
 * By precision: fruits to find, fruits on each ring, inner ring first, how far the outermost stays from the wheel's
 * edge, in design pixels, and the degrees that the wheel turns on a step.
 */
const levels = [
  { target: 5, rings: [5], margin: 160, speed: 0.1, seconds: 120, points: 20 },
  { target: 10, rings: [4, 8], margin: 80, speed: 0.2, seconds: 120, points: 20 },
  { target: 15, rings: [4, 7, 8], margin: 40, speed: 0.3, seconds: 120, points: 25 },
  { target: 20, rings: [4, 8, 13], margin: 40, speed: 0.4, seconds: 180, points: 25 },
  { target: 25, rings: [5, 11, 15], margin: 40, speed: 0.5, seconds: 180, points: 32 },
]

const KINDS = 10
const WHEEL = 640
const POINTS_LOST = 3

/** All fruits of a kind are taken from a turning wheel. */
export default class FruitWheel extends LMVGame {
  private panel!: Panel<'level' | 'rest' | 'time' | 'score'>
  private icon!: Sprite
  private sample!: Sprite
  private nextKind!: () => number
  private wanted = 0
  private wheel!: Group

  private get level() {
    return this.byPrecision(levels)
  }

  private get rest() {
    const { target, right } = this.round.details
    return target - right
  }

  /** All art but the wheel has one scale; the scoreboard gives it. */
  private get artScale() {
    return this.panel.board.scaleY
  }

  override create() {
    const [level, rest, time, score] = numberEnds
    this.panel = this.visit.add(this.scoreboard('jx_xzdb_scoreboard', { level, rest, time, score }))
    const scale = this.artScale
    const middle = this.width / 2
    this.icon = this.visit.add(
      this.sprite('jx_xzdb_icon', { x: middle - this.hScale(97), y: this.hScale(11), scale, anchorX: 1 }),
    )
    const centre = { x: middle, y: (this.height + this.panel.board.height) / 2 }
    const size = this.hScale(WHEEL)
    this.visit.add(this.sprite('jx_xzdb_circle', { ...centre, width: size, height: size, anchor: 0.5 }))
    const beside = { x: middle + this.hScale(358), y: centre.y, scale, anchorY: 0.5 }
    const box = this.visit.add(this.sprite('jx_xzdb_box', beside))
    this.sample = this.visit.add(this.sprite('jx_xzdb_fruit_1', { x: box.centerX, y: centre.y, scale, anchor: 0.5 }))
    this.wheel = this.visit.add(new Group(centre))
    this.nextKind = inTurn(KINDS)
    super.create()
  }

  start() {
    const { target, speed, seconds } = this.level
    const round = this.openRound({ target })
    this.wanted = this.nextKind()
    this.icon.frame = this.frames('jx_xzdb_icon')[this.wanted]
    this.sample.frame = this.frames('jx_xzdb_fruit_1')[this.wanted]
    this.tell()

    this.wheel.angle = 0
    this.layOut()
    this.play.step(() => {
      this.wheel.angle += speed
      for (const thing of this.wheel.actors) thing.angle = -this.wheel.angle
    })
    countdown(
      this.play,
      seconds,
      left => this.panel.write({ time: LMVHelper.clock(left) }),
      () => round.lose(),
    )
  }

  private tell() {
    this.panel.write({ level: this.precision, rest: this.rest, score: this.earned })
  }

  private layOut() {
    const { target, rings, margin } = this.level
    const total = rings.reduce((sum, fruits) => sum + fruits)
    const kinds = LMVHelper.shuffle(
      Array.from({ length: total }, (_, k) =>
        k < target ? this.wanted : (this.wanted + LMVHelper.rnd(1, KINDS - 1)) % KINDS,
      ),
    )
    rings.forEach((fruits, ring) => {
      const radius = (this.hScale(WHEEL / 2 - margin) * (ring + 1)) / rings.length
      for (let k = 0; k < fruits; k++) {
        const angle = ((360 / fruits) * k + LMVHelper.rnd(-5, 5)) * (Math.PI / 180)
        this.addFruit(kinds.pop()!, radius * Math.cos(angle), radius * Math.sin(angle))
      }
    })
  }

  private addFruit(kind: number, x: number, y: number) {
    const fruit = this.play.add(new Group({ x, y, scale: this.artScale }), this.wheel)
    fruit.add(this.sprite(this.frames(`jx_xzdb_fruit_${this.precision}`)[kind], { anchor: 0.5 }))
    this.offer(fruit, kind)
  }

  /** A fruit takes one press, and no other until that one has been answered. */
  private offer(fruit: Group, kind: number) {
    const offer = this.play.part()
    const isWanted = kind === this.wanted
    const choose = () => {
      offer.end()
      if (isWanted) this.take(fruit)
      else this.refuse(fruit, kind)
    }
    offer.press(fruit, choose, { wanted: () => isWanted })
  }

  private take(fruit: Group) {
    const { round } = this
    this.sound('jx_xzdb_right')
    round.details.right++
    this.scoreUp(this.level.points)
    this.tell()
    round.tween(fruit, { scaleX: 0, scaleY: 0 }, 400, { done: () => fruit.remove() })
    const isLast = !this.rest
    if (isLast) this.play.close()
    this.flash(fruit, 'jx_xzdb_disappear', () => {
      if (isLast) round.win()
    })
  }

  private refuse(fruit: Group, kind: number) {
    this.sound('jx_xzdb_wrong')
    this.round.details.wrong++
    this.scoreDown(POINTS_LOST)
    this.tell()
    this.flash(fruit, 'jx_xzdb_fail', () => this.offer(fruit, kind))
  }

  /** Plays an effect that goes round with the fruit. */
  private flash({ x, y, angle }: Group, key: string, done: () => void) {
    const { round } = this
    const effect = round.add(this.sprite(key, { x, y, angle, scale: this.artScale, anchor: 0.5 }), this.wheel)
    round.animate(effect, this.frames(key), 25, {
      done: () => {
        effect.remove()
        done()
      },
    })
  }
}
