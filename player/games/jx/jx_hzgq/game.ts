import { LMVGame } from '../../../core/game.ts'
import { LMVHelper } from '../../../core/helper.ts'
import type { Pose, Sprite } from '../../../stage/actor.ts'
import type { Panel } from '../../../stage/panel.ts'
import { onKey } from '../../shared/directions.ts'
import { numberEnds } from '../../shared/scoreboard.ts'
import { Board } from './board.ts'

/** By precision: pillars to reach, and pixels by which the board grows on a step: fewer on layers below 768 high. */
const levels = [
  { crossings: 5, growth: 3 },
  { crossings: 10, growth: 4 },
  { crossings: 15, growth: 5 },
  { crossings: 20, growth: 6 },
  { crossings: 25, growth: 7 },
]

const LIVES = 3
const POINTS = 60
/** Extra points for a board that ends near a pillar's middle, at most this far short of it or beyond: design pixels. */
const BONUS = { points: 40, before: 8, behind: 11 }
/** Milliseconds that the monkey takes for 1024 design pixels of the board. */
const WALK = 5000
/** How far from the middle of the layer pillars may stand, in design pixels. */
const REACH = 406
/** How far the monkey's feet are above the lower edge of its picture, as a share of its height. */
const FEET = 20 / 191.7

/** A board grows from pillar to pillar as long as the patient wants; then a monkey walks over it. */
export default class MonkeyBridge extends LMVGame {
  private panel!: Panel<'level' | 'crossings' | 'lives' | 'score'>
  private near!: Sprite
  private far!: Sprite
  private monkey!: Sprite
  private board!: Board
  /** The bananas on the last pillar. */
  private reward?: Sprite
  private state: 'waits' | 'builds' | 'walks' = 'waits'

  private get level() {
    return this.byPrecision(levels)
  }

  private get growth() {
    return this.level.growth * Math.min(1, this.height / 768)
  }

  private get crossingsLeft() {
    return this.level.crossings - this.round.details.right
  }

  private get livesLeft() {
    return LIVES - this.round.details.wrong
  }

  override create() {
    const [level, crossings, lives, score] = numberEnds
    this.panel = this.visit.add(this.scoreboard('jx_hzgq_panel', { level, crossings, lives, score }))
    onKey(this, { build: 'Space' }, () => this.build(), { letGo: () => this.letGo() })
    this.visit.press(null, () => this.build(), { by: 'finger', wanted: () => this.state === 'waits' })
    this.visit.release(null, () => this.letGo(), { by: 'finger', wanted: () => this.state === 'builds' })
    super.create()
  }

  start() {
    this.openRound({ target: this.level.crossings })
    this.reward = undefined
    const pillar = `jx_hzgq_lv${this.precision}`
    this.near = this.art(pillar, { x: this.width / 2 - this.hScale(REACH), y: this.height, anchorY: 1 })
    this.far = this.art(pillar, { y: this.height, anchorY: 1 })
    const [left, middle, right] = ['l', 'mid', 'r'].map(part => this.art(`jx_hzgq_board_${part}`, { anchorY: 0.6 }))
    this.board = this.play.add(new Board(left, middle, right))
    this.monkey = this.art('jx_hzgq_stand', { anchorX: 0.65, anchorY: 1 })
    this.play.step(() => this.grow())
    this.write()
    this.placeFar()
    this.getReady()
  }

  /** Pictures other than the panel are made in this scale. */
  private get artScale() {
    return (2 / 3) * this.panel.board.scaleX
  }

  private art(key: string, pose: Pose) {
    return this.play.add(this.sprite(key, { scale: this.artScale, ...pose }))
  }

  private write() {
    const { crossingsLeft: crossings, livesLeft: lives } = this
    this.panel.write({ level: this.precision, crossings, lives, score: this.earned })
  }

  private placeFar() {
    const { near, far } = this
    const last = this.width / 2 + this.hScale(REACH) - far.width
    Object.assign(far, { x: LMVHelper.rnd(near.x + 2 * near.width, last), alpha: 1 })
    if (this.crossingsLeft === 1) this.addReward()
  }

  private addReward() {
    const { centerX: x, top: y } = this.far
    this.reward = this.art('jx_hzgq_award', { x, y, anchorX: 0.5, anchorY: 1 })
    const forever = { yoyo: true, repeat: Number.POSITIVE_INFINITY }
    this.play.tween(this.reward, { y: y - this.hScale(10) }, 1000, forever)
  }

  /** Puts the monkey onto the near pillar, and takes the board away. */
  private getReady() {
    const { centerX: x, top } = this.near
    Object.assign(this.monkey, { x, y: top + Math.round(FEET * this.monkey.height) })
    Object.assign(this.board, { x: Math.round(x), y: top, length: 0, visible: false, alpha: 1 })
    this.act('stand')
    this.state = 'waits'
  }

  private act(name: 'stand' | 'walk') {
    this.play.animate(this.monkey, this.frames(`jx_hzgq_${name}`), 25, { loop: true })
  }

  private build() {
    if (this.state !== 'waits') return
    this.state = 'builds'
    this.layer.input.keep()
    this.board.visible = true
  }

  private grow() {
    if (this.state === 'builds') this.board.grow(this.growth, this.far.left + 1.5 * this.far.width)
  }

  /** If the menu opens while a board grows, the board is taken away, and the patient builds it anew. */
  paused() {
    if (this.state === 'builds') this.getReady()
  }

  private letGo() {
    if (this.state !== 'builds') return
    this.state = 'walks'
    const { board, far } = this
    const beyondMiddle = board.end - far.centerX
    if (beyondMiddle >= -this.hScale(BONUS.before) && beyondMiddle <= this.hScale(BONUS.behind)) this.sparkle()

    const hasLanded = board.end >= this.nearEdge && board.end <= far.right
    const ms = (board.length / this.hScale(1024)) * WALK
    const x = hasLanded ? far.centerX : board.end
    this.act('walk')
    this.play.tween(this.monkey, { x }, ms, {
      each: () => hasLanded && this.takeReward(),
      done: () => (hasLanded ? this.arrive() : this.fall()),
    })
  }

  /** A board must reach at least this far to lie on the far pillar. */
  private get nearEdge() {
    return this.far.left + this.hScale(4)
  }

  private sparkle() {
    this.sound('jx_hzgq_bling')
    const { centerX: x, top: y } = this.far
    const stars = this.art('jx_hzgq_bling', { x, y, anchorX: 0.5, anchorY: 1 })
    const done = () => {
      stars.remove()
      this.scoreUp(BONUS.points)
      this.write()
    }
    this.play.animate(stars, this.frames('jx_hzgq_bling'), 25, { done })
  }

  private takeReward() {
    const { reward } = this
    if (!reward || this.monkey.x < this.nearEdge) return
    this.reward = undefined
    this.sound('jx_hzgq_success')
    this.play.animate(reward, this.frames('jx_hzgq_award'), 25, { done: () => reward.remove() })
  }

  private arrive() {
    this.round.details.right++
    this.scoreUp(POINTS)
    this.write()
    if (!this.crossingsLeft) {
      const done = () => this.round.win()
      this.play.animate(this.monkey, this.frames('jx_hzgq_dance'), 25, { done })
      return
    }
    this.layer.sounds.play('jx_hzgq_right', { volume: 0.8 })
    this.act('stand')
    this.scroll()
  }

  /** The far pillar becomes the near one, and the one that is left behind comes back at the far end. */
  private scroll() {
    const { near, far, board, monkey } = this
    const way = far.x - near.x
    for (const left of [near, board]) this.play.tween(left, { x: left.x - way, alpha: 0 }, 1000)
    this.play.tween(monkey, { x: monkey.x - way }, 1000)
    const done = () => {
      this.near = far
      this.far = near
      this.placeFar()
      this.getReady()
    }
    this.play.tween(far, { x: near.x }, 1000, { done })
  }

  private fall() {
    const { monkey } = this
    this.round.details.wrong++
    this.write()
    this.sound('jx_hzgq_fall')
    this.play.animate(monkey, this.frames('jx_hzgq_fall'), 25)
    const down = { x: monkey.x + monkey.height / 2, y: this.height + monkey.height }
    const done = () => (this.livesLeft ? this.getReady() : this.round.lose())
    this.play.tween(monkey, down, 1000, { done })
  }
}
