import { LMVGame } from '../../../core/game.ts'
import { LMVHelper } from '../../../core/helper.ts'
import { type Actor, type Eye, Group, type Pose, type Sprite } from '../../../stage/actor.ts'
import type { Panel } from '../../../stage/panel.ts'
import { burst } from '../../shared/burst.ts'
import { type Direction, onArrowKey } from '../../shared/directions.ts'
import { eyeShare, weakerEye } from '../../shared/eye-share.ts'
import { followFinger } from '../../shared/follow-finger.ts'
import { numberEnds } from '../../shared/scoreboard.ts'

/** By precision: milliseconds between two stars, stars of a round, and points for each that is caught. */
const levels = [
  { pause: 2500, stars: 20, points: 5 },
  { pause: 2000, stars: 25, points: 10 },
  { pause: 1500, stars: 30, points: 15 },
  { pause: 1200, stars: 35, points: 20 },
  { pause: 1000, stars: 40, points: 25 },
]

const LIVES = 5
const FALL_TIME = 5000
const POINTS_LOST = 5
/** How fast the crab walks, in design pixels a second. */
const SPEED = 500
/** How far from the crab's middle its claws reach, as a share of its width. */
const REACH = 75 / 240
/** The points of a catch come when its sparks have gone out. */
const SPARKS = { frames: 20, fps: 25 }

/** A crab catches falling stars. If one eye is weaker, only that eye sees the crab, and it sees two of three stars. */
export default class CrabCatchesStars extends LMVGame {
  private panel!: Panel<'level' | 'rest' | 'lives' | 'score'>
  /** The scale of all art but the scoreboard; the background gives it. */
  private artScale!: number
  /** The crab, with stars behind it and in front of it. */
  private field!: Group
  private crab!: Sprite
  private sent = 0
  private nextEye!: () => Eye
  /** Where the arrow keys send the crab: −1 is left, 1 right, 0 nowhere. */
  private course = 0
  /** Whether a finger leads the crab. */
  private isHeld = false

  private get level() {
    return this.byPrecision(levels)
  }

  private get stars() {
    return this.field.actors.filter(actor => actor !== this.crab)
  }

  override create() {
    this.artScale = this.height / this.layer.files.frame('tsb_pxzhx_bg').height
    this.backdrop('tsb_pxzhx_bg')
    const [level, rest, lives, score] = numberEnds
    this.panel = this.visit.add(this.scoreboard('tsb_pxzhx_panel', { level, rest, lives, score }))
    const order: Direction[] = ['up', 'left', 'down', 'right']
    onArrowKey(this, key => this.steer(key), { order, letGo: key => this.letGo(key) })
    super.create()
  }

  private art(name: string, pose: Pose) {
    return this.sprite(`tsb_pxzhx_${name}`, { ...pose, scale: this.artScale })
  }

  /** Suffix of the pictures in this eye's colour; empty for both eyes, or if each eye has a half of the screen. */
  private lookFor(eye?: Eye) {
    if (this.layer.halves || !eye) return ''
    return eye === 'left' ? '1' : '0'
  }

  start() {
    const { stars, pause } = this.level
    this.openRound({ target: stars - LIVES + 1 })
    const share = eyeShare('left')
    this.nextEye = () => (weakerEye() ? share() : LMVHelper.pick(['left', 'right']))
    this.sent = 0
    this.tell()

    this.field = this.play.add(new Group())
    this.addCrab()
    this.play.every(pause, () => this.addStar(), stars)
    this.play.step(() => this.move())
    this.play.step(() => this.touch())
  }

  private tell() {
    this.panel.write({
      level: this.precision,
      rest: this.level.stars - this.sent,
      lives: LIVES - this.round.details.wrong,
      score: this.earned,
    })
  }

  private addCrab() {
    const { play } = this
    const eye = weakerEye()
    const place = { x: this.width / 2, y: this.height, anchorX: 0.5, anchorY: 1 }
    this.crab = play.add(this.art(`stand${this.lookFor(eye)}`, { ...place, eye }), this.field)
    this.course = 0
    this.hold(false)
    followFinger(play, this.crab, { move: ({ x }) => this.lead(x), hold: isHeld => this.hold(isHeld) })
  }

  private hold(isHeld: boolean) {
    this.isHeld = isHeld
    this.walkOrStand()
  }

  private crabFrames(name: 'stand' | 'walk' | 'clip') {
    return this.frames(`tsb_pxzhx_${name}${this.lookFor(weakerEye())}`)
  }

  private walkOrStand() {
    const name = this.course || this.isHeld ? 'walk' : 'stand'
    this.play.animate(this.crab, this.crabFrames(name), 25, { loop: true })
  }

  private steer(key: Direction) {
    if (key === 'up' || key === 'down') return
    this.course = key === 'left' ? -1 : 1
    this.face(this.course)
    this.walkOrStand()
  }

  /** The crab's pictures look to the left. */
  private face(course: number) {
    this.crab.scaleX = -course * this.artScale
  }

  /** When an arrow key is let go, the crab follows the other one if it's still down. */
  private letGo(key: Direction) {
    if (key === 'up' || key === 'down') return
    const { keys } = this.layer.input
    this.course = keys.has('ArrowLeft') ? -1 : keys.has('ArrowRight') ? 1 : 0
    if (!this.course) this.walkOrStand()
  }

  /** The trembling of a resting finger mustn't turn the crab. */
  private lead(x: number) {
    const way = x - this.crab.x
    if (Math.abs(way) <= this.hScale(3)) return
    this.face(Math.sign(way))
    this.crab.x = x
  }

  private move() {
    const { crab } = this
    crab.x += (this.course * this.hScale(SPEED)) / 60
    crab.x = Math.min(Math.max(crab.x, crab.width / 2), this.width - crab.width / 2)
  }

  private addStar(eye = this.nextEye()) {
    this.sent++
    this.tell()
    const star = this.art(`star${this.lookFor(eye)}`, { eye, anchorX: 0.5 })
    // A crab in one eye's colour would cut holes into the other eye's stars, so they shine over it.
    if (this.lookFor(weakerEye()) && eye !== weakerEye()) this.field.add(star).blend = 'lighten'
    else this.field.addBehind(star)
    const [middle, reach] = [this.width / 2, this.hScale(512) - star.width]
    star.x = LMVHelper.rnd(middle - reach, middle + reach)
    star.y = this.panel.board.height
    this.play.tween(star, { y: this.height }, FALL_TIME, { done: () => star.onStage && this.miss(star) })
    return star
  }

  private touch() {
    for (const star of this.stars) if (this.isInClaws(star)) this.catch(star)
  }

  private isInClaws({ x, centerY }: Actor) {
    const { crab } = this
    return centerY > crab.top && centerY < crab.centerY && Math.abs(x - crab.x) <= REACH * crab.width
  }

  private catch(star: Actor) {
    star.remove()
    this.sound('tsb_pxzhx_right')
    this.round.details.right++
    this.play.animate(this.crab, this.crabFrames('clip').slice(6), 30)
    const sparks = this.art('bling', { x: star.centerX, y: star.centerY, anchor: 0.5 })
    burst(this, sparks, this.frames('tsb_pxzhx_bling'), SPARKS.fps)
    this.play.after((SPARKS.frames / SPARKS.fps) * 1000, () => {
      this.walkOrStand()
      this.scoreUp(this.level.points)
      this.tell()
      this.judge()
    })
  }

  private miss(star: Actor) {
    star.remove()
    this.sound('tsb_pxzhx_wrong')
    this.round.details.wrong++
    this.scoreDown(POINTS_LOST)
    this.tell()
    this.judge()
  }

  private judge() {
    const { right, wrong } = this.round.details
    if (wrong === LIVES) this.round.lose()
    else if (right + wrong === this.level.stars) this.round.win()
  }
}
