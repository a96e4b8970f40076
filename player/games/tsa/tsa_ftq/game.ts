import { LMVGame } from '../../../core/game.ts'
import { LMVHelper } from '../../../core/helper.ts'
import { Drawing, type Eye, type Sprite } from '../../../stage/actor.ts'
import { type Brick, bounceOff, brickMaps, bricksOf } from '../../shared/bricks.ts'
import { keepInside, meets } from '../../shared/contact.ts'
import { parted, seenBy } from '../eyes.ts'

const { stripes, funnel, pyramid, stairs, columns, gaps, castle } = brickMaps
const { hourglass, towers, wings, floor, diamond, tunnel, cross } = brickMaps

/** By precision. Widths are design pixels, `speed` is design pixels a second along each axis. */
const levels = [
  { paddle: 120, ball: 24, speed: 240, wide: true, maps: [funnel, pyramid, columns] },
  {
    paddle: 100,
    ball: 20,
    speed: 300,
    wide: true,
    maps: [stripes, stairs, gaps, castle, hourglass, towers, wings, floor, diamond, tunnel, cross],
  },
  { paddle: 80, ball: 16, speed: 360, wide: false, maps: [castle, hourglass, towers, wings, tunnel, cross] },
  { paddle: 60, ball: 14, speed: 390, wide: false, maps: [stripes, stairs, columns, gaps, floor, diamond] },
  { paddle: 50, ball: 12, speed: 420, wide: false, maps: [funnel, pyramid] },
]

const BALLS = 3
const POINTS = 24
const BORDER = 3

/** Without the pattern one eye sees the paddle, the other the ball, and each eye only some of the bricks. */
export default class BrickBreaker extends LMVGame {
  private box!: Drawing
  private paddle!: Sprite
  private ball!: Sprite
  private bricks: Sprite[] = []
  /** In pixels of the scene a second. Unset while the ball rests on the paddle. */
  private speed?: { x: number; y: number }

  override create() {
    const [width, height, line] = [this.hScale(542), this.hScale(552), this.hScale(BORDER)]
    const outline = new Drawing(width, height, g => {
      g.lineWidth = line
      // On some patterns an eye can't see cyan, but it sees this rim.
      g.strokeStyle = '#3b2a52'
      g.strokeRect(-line / 2, -line / 2, width + line, height + line)
      g.strokeStyle = '#00ffff'
      g.strokeRect(line / 2, line / 2, width - line, height - line)
    })
    this.box = this.visit.add(outline)
    this.box.x = this.width / 2 - this.hScale(270)
    this.box.y = this.hScale(112)
    super.create()
  }

  start() {
    const level = this.byPrecision(levels)
    const bricks = bricksOf(LMVHelper.pick(level.maps), level.wide)
    const round = this.openRound({ target: bricks.length })
    this.speed = undefined
    this.bricks = bricks.map(brick => this.play.add(this.brick(brick, level.wide)))

    const [width, height] = [this.hScale(level.paddle), this.hScale(15)]
    const x = LMVHelper.rnd(this.inside.left, this.inside.right - width)
    this.paddle = this.play.add(this.art('stick', 'left', { x, y: this.hScale(624), width, height }))
    const size = (level.ball * this.height) / 768
    this.ball = this.play.add(this.art('ball', 'right', { width: size, height: size }))
    this.rest()

    round.press(null, () => this.launch(this.hScale(level.speed)), { wanted: () => !this.speed, leads: true })
    round.step(() => this.move())
  }

  /** Once the patient has hidden the pattern, art for the left eye is red, art for the right eye blue. */
  private art(name: string, eye: Eye, pose: { x?: number; y?: number; width: number; height: number }, frame = 0) {
    const frames = this.frames(`tsa_ftq_${name}${parted() ? '_1' : ''}`)
    return this.sprite(frames[frame], { ...pose, ...seenBy(eye) })
  }

  private brick({ column, row, look }: Brick, wide: boolean) {
    const pose = {
      x: this.inside.left + column * this.hScale(wide ? 89 : 60),
      y: this.inside.top + this.hScale(50) + row * this.hScale(20),
      width: this.hScale(wide ? 89 : 59),
      height: this.hScale(15),
    }
    const frame = (look - 1) % 2
    return this.art('block', frame === 1 ? 'left' : 'right', pose, frame)
  }

  private get inside() {
    const line = this.hScale(BORDER)
    const { left, right, top } = this.box
    return { left: left + line, right: right - line, top: top + line }
  }

  private rest() {
    this.speed = undefined
    this.ball.x = this.paddle.centerX - this.ball.width / 2
    this.ball.y = this.paddle.top - this.ball.height
  }

  private launch(speed: number) {
    if (this.speed) return
    this.speed = { x: speed * this.layer.across, y: -speed }
    this.sound('tsa_ftq_return')
  }

  private move() {
    this.movePaddle()
    if (!this.speed) return this.rest()
    this.ball.x += this.speed.x / 60
    this.ball.y += this.speed.y / 60
    this.touch(this.speed)
    if (this.ball.bottom > this.paddle.bottom) this.loseBall()
  }

  private movePaddle() {
    const { x, y } = this.layer.input.pointer
    const { left, right } = this.inside
    const { width } = this.paddle
    // The pointer holds the paddle by its middle or, if each eye has a half of the screen, by its left end.
    if (!this.layer.halves) this.paddle.x = Math.min(Math.max(x - width / 2, left), right - width)
    else if (x >= left && x <= right - width) this.paddle.x = x
    const inBox = x >= this.box.left && x <= this.box.right && y >= this.box.top && y <= this.box.bottom
    this.layer.cursor = inBox ? 'none' : 'default'
  }

  private touch(speed: { x: number; y: number }) {
    if (speed.y > 0 && meets(this.ball, this.paddle)) {
      speed.y = -speed.y
      this.sound('tsa_ftq_return')
    }
    for (const brick of this.bricks.filter(one => meets(this.ball, one))) this.break(brick, speed)

    const { left, right, top } = this.inside
    keepInside(speed, this.ball, { left, top, right: right - this.hScale(BORDER) })
  }

  private break(brick: Sprite, speed: { x: number; y: number }) {
    bounceOff(speed, this.ball, brick, this.layer.across)
    brick.remove()
    this.bricks = this.bricks.filter(one => one !== brick)
    this.round.details.right++
    this.scoreUp(POINTS)
    this.sound('tsa_ftq_destroy')
    if (!this.bricks.length) this.round.win()
  }

  private loseBall() {
    if (!this.round.live) return
    this.round.details.wrong++
    if (this.round.details.wrong < BALLS) this.rest()
    else this.round.lose()
  }
}
