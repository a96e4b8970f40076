import { LMVHelper } from '../../../core/helper.ts'
import type { Point, Sprite } from '../../../stage/actor.ts'
import type { Numbers } from '../../../stage/panel.ts'
import { sendUp } from '../../shared/bricks.ts'
import { burst } from '../../shared/burst.ts'
import { keepInside, overlap } from '../../shared/contact.ts'
import { followFinger } from '../../shared/follow-finger.ts'
import { StagePictureGame } from '../../shared/stage-picture.ts'
import { cloud, field, scores, sun, words } from './measures.ts'

/** By precision: rows of clouds, and how many clouds must go. */
const levels = [
  { rows: 5, target: 25 },
  { rows: 5, target: 25 },
  { rows: 6, target: 30 },
  { rows: 6, target: 30 },
  { rows: 7, target: 35 },
]

const COLUMNS = 6
const POINTS = 50
/** Design pixels a second: across, down, and what each level adds to both. */
const ballV = { x: 200, y: 150, add: 30 }
/** Design pixels that the paddle goes on each step while an arrow key is held. */
const STEP = 10

/** A ball clears clouds away; a paddle sends it back. */
export default class CloudBreaker extends StagePictureGame {
  private panel!: Numbers<keyof typeof scores>
  private player!: Sprite
  private ball!: Sprite
  /** Layer pixels a second. */
  private speed!: Point
  private clouds: Sprite[] = []

  override create() {
    const stage = this.stagePicture('jq_dy_stage')
    stage.y = this.height - stage.height
    this.background('jq_dy_bg')
    this.addSun()
    this.panel = this.numbers(scores, { size: 36 })
    this.player = this.visit.add(this.art('jq_dy_player', { anchor: 0.5 }))
    super.create()
  }

  private addSun() {
    const middle = this.at(...sun)
    const size = { width: this.hScale(244), height: this.hScale(244) }
    const circle = this.visit.add(this.art('jq_dy_circle', { ...middle, ...size, anchor: 0.5 }))
    this.visit.animate(circle, this.frames('jq_dy_circle'), 12, { loop: true })
    const { anchorX } = words
    this.visit.add(this.art('jq_dy_star', { ...middle, anchorX, anchorY: 1 }))
    this.visit.add(this.art('jq_dy_whitecloud', { ...middle, anchorX, anchorY: 0.3 }))
    this.visit.add(this.art('jq_dy_font', { ...middle, y: middle.y + this.hScale(words.down), anchorX }))
  }

  start() {
    const { rows, target } = this.byPrecision(levels)
    this.openRound({ target })
    this.panel.write({ level: this.precision, score: 0 })
    Object.assign(this.player, this.at(-112, field.paddle))
    this.clouds = Array.from({ length: rows * COLUMNS }, (_, k) => this.addCloud(k % COLUMNS, Math.floor(k / COLUMNS)))
    this.addBall()
    this.play.drag(this.player, { by: 'mouse', move: (_, { x }) => this.follow(x) })
    followFinger(this.play, this.player, { move: ({ x }) => this.follow(x) })
    this.play.step(() => this.fly())
  }

  private addCloud(column: number, row: number) {
    const across = field.left + column * (cloud.width + cloud.apart)
    return this.play.add(this.art('jq_dy_cloud', this.at(across, cloud.top + row * (cloud.height + cloud.below))))
  }

  private addBall() {
    const faster = this.hScale(ballV.add * (this.precision - 1))
    const x = LMVHelper.pick([-1, 1]) * (this.hScale(ballV.x) + faster)
    this.speed = { x, y: this.hScale(ballV.y) + faster }
    const place = {
      x: this.at(LMVHelper.rnd(-317, 147), 0).x,
      y: LMVHelper.rnd(this.hScale(340), this.height - this.hScale(360)),
    }
    this.ball = this.play.add(this.art('jq_dy_ball', place))
  }

  /** Where the paddle's middle is when the paddle touches the left and the right wall. */
  private get reach() {
    const half = this.player.width / 2
    return { left: this.at(field.left, 0).x + half, right: this.at(field.right - 1, 0).x - half }
  }

  /** A pointer beyond `reach` leaves the paddle where it is. */
  private follow(x: number) {
    const { left, right } = this.reach
    if (x >= left && x <= right) this.player.x = x
  }

  private steer() {
    const { keys } = this.layer.input
    const { left, right } = this.reach
    if (keys.has('ArrowLeft') && this.player.x > left) this.player.x -= this.hScale(STEP)
    else if (keys.has('ArrowRight') && this.player.x < right) this.player.x += this.hScale(STEP)
  }

  private fly() {
    this.steer()
    const { ball, player, speed } = this
    ball.x += speed.x / 60
    ball.y += speed.y / 60
    const [left, right] = [field.left, field.right].map(across => this.at(across, 0).x)
    keepInside(speed, ball, { left, right, top: this.hScale(field.top) })
    if (overlap(ball, player)) {
      sendUp(speed, ball, player)
      this.sound('jq_dy_bounce')
    }
    for (const one of this.clouds.filter(one => overlap(ball, one))) if (this.play.live) this.hit(one)
    if (this.play.live && ball.top >= player.y) this.miss()
  }

  private hit(one: Sprite) {
    const { ball, speed } = this
    if (ball.left <= one.left) speed.x = -speed.x
    else speed.y = -speed.y
    one.remove()
    this.clouds = this.clouds.filter(other => other !== one)
    const frames = this.frames('jq_dy_explode')
    const size = { width: this.hScale(frames[0].width / 4), height: this.hScale(frames[0].height / 4) }
    burst(this, this.art(frames[0], { x: one.x, y: one.y, ...size, anchorY: 0.25 }), frames, 20)
    this.sound('jq_dy_hit')
    const { details } = this.round
    details.right++
    this.scoreUp(POINTS)
    this.panel.write({ score: this.earned })
    if (details.right === details.target) this.round.win()
  }

  private miss() {
    this.round.details.wrong++
    this.round.lose()
  }
}
