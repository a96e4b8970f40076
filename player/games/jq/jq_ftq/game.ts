import { LMVHelper } from '../../../core/helper.ts'
import type { Point, Sprite } from '../../../stage/actor.ts'
import type { Numbers } from '../../../stage/panel.ts'
import { type Brick, bounceOff, brickMaps, bricksOf, sendUp } from '../../shared/bricks.ts'
import { keepInside, meets } from '../../shared/contact.ts'
import { StagePictureGame } from '../../shared/stage-picture.ts'
import { corner, field, scores } from './measures.ts'

const { castle, tunnel, stairs } = brickMaps
/** Three of the maps come twice as often as the others. */
const maps = [...Object.values(brickMaps), castle, tunnel, stairs]

/** The ball's speed by precision, as a multiple of `SPEED`. */
const rate = [0.8, 1, 1.2, 1.3, 1.4]
/** The paddle's width by precision, on a layer 1024 wide. */
const size = [120, 100, 80, 60, 50]

const BALLS = 3
const POINTS = 40
/** Design pixels a second, across and up. */
const SPEED = 300
const brick = { top: 195, height: 15, apart: 20, wide: 90, narrow: 60 }

/** A ball is sent back with a paddle until all bricks are broken. */
export default class BrickBreaker extends StagePictureGame {
  private panel!: Numbers<keyof typeof scores>
  private paddle!: Sprite
  private ball!: Sprite
  private bricks: Sprite[] = []
  /** Layer pixels a second; nothing while the ball rests on the paddle. */
  private speed?: Point

  override create() {
    this.stagePicture('jq_ftq_stage')
    this.background('jq_ftq_bg')
    this.visit.add(this.art('jq_ftq_range', this.at(...corner)))
    this.panel = this.numbers(scores, { size: 30, weight: 'bold' })
    super.create()
  }

  start() {
    const level = this.precision - 1
    const bricks = bricksOf(LMVHelper.pick(maps), level < 2)
    this.openRound({ target: bricks.length })
    this.panel.write({ level: this.precision, chances: BALLS, score: 0 })
    this.bricks = bricks.map(one => this.addBrick(one, level < 2 ? brick.wide : brick.narrow))
    const { left, right } = this.edges
    const width = (size[level] * this.width) / 1024
    const place = { x: LMVHelper.rnd(left + width / 2, right - width / 2), y: this.hScale(field.paddle) }
    this.paddle = this.play.add(this.art('jq_ftq_stick', { ...place, width, anchorX: 0.5 }))
    this.ball = this.play.add(this.art('jq_ftq_ball'))
    this.rest()
    this.play.press(null, () => this.launch(), { wanted: () => !this.speed, leads: true })
    this.play.step(() => this.fly())
  }

  private addBrick({ column, row, look }: Brick, width: number) {
    const place = this.at(field.left + column * width, brick.top + row * brick.apart)
    const pose = { ...place, width: this.hScale(width), height: this.hScale(brick.height) }
    return this.play.add(this.art(this.frames('jq_ftq_block')[look - 1], pose))
  }

  private get edges() {
    return { left: this.at(field.left, 0).x, right: this.at(field.right, 0).x, top: this.hScale(field.top) }
  }

  private rest() {
    this.speed = undefined
    this.ball.x = this.paddle.x - this.ball.width / 2
    this.ball.y = this.paddle.y - this.ball.height
  }

  private launch() {
    if (this.speed) return
    const speed = this.hScale(SPEED) * this.byPrecision(rate)
    this.speed = { x: -speed, y: -speed }
    this.sound('jq_ftq_return')
  }

  private fly() {
    const { left, right } = this.edges
    const half = this.paddle.width / 2
    this.paddle.x = Math.min(Math.max(this.layer.input.pointer.x, left + half), right - half)
    if (!this.speed) return this.rest()
    const { ball, paddle, speed } = this
    ball.x += speed.x / 60
    ball.y += speed.y / 60
    if (meets(ball, paddle)) {
      sendUp(speed, ball, paddle)
      this.sound('jq_ftq_return')
    }
    for (const one of this.bricks.filter(one => meets(ball, one))) this.break(one, speed)
    keepInside(speed, ball, this.edges)
    if (this.play.live && ball.top > paddle.top) this.loseBall()
  }

  private break(one: Sprite, speed: Point) {
    bounceOff(speed, this.ball, one, 1)
    one.remove()
    this.bricks = this.bricks.filter(other => other !== one)
    this.round.details.right++
    this.scoreUp(POINTS)
    this.panel.write({ score: this.earned })
    this.sound('jq_ftq_destroy')
    if (!this.bricks.length) this.round.win()
  }

  private loseBall() {
    const { details } = this.round
    details.wrong++
    this.panel.write({ chances: BALLS - details.wrong })
    this.sound('jq_ftq_error')
    if (details.wrong < BALLS) this.rest()
    else this.round.lose()
  }
}
