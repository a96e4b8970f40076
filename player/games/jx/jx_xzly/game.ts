import { LMVGame } from '../../../core/game.ts'
import { LMVHelper } from '../../../core/helper.ts'
import type { Point, Sprite } from '../../../stage/actor.ts'
import { addPen } from '../../shared/pen.ts'
import { drain } from '../../shared/time.ts'

/** By precision: how many balls are in each row and column, their diameter in design pixels, and the time. */
const levels = [
  { side: 3, diameter: 132, seconds: 14 },
  { side: 4, diameter: 100, seconds: 16 },
  { side: 5, diameter: 77, seconds: 18 },
  { side: 6, diameter: 58, seconds: 20 },
  { side: 7, diameter: 48, seconds: 22 },
]

const POINTS = 120
const [PLAIN, HOVERED, GREEN] = [0, 1, 2]
/** How far above a finger the ball beneath it is shown, and how large, in design pixels: no other ball is as large. */
const ABOVE_FINGER = { gap: 60, diameter: 140 }

/** One of many balls turns green under the pointer. Only that one may be clicked. */
export default class GreenBall extends LMVGame {
  private balls: Sprite[] = []
  private hidden!: Sprite
  private hovered?: Sprite
  /** Copy of the ball beneath the finger, shown above the finger, which hides the ball itself. */
  private shown!: Sprite

  override create() {
    addPen(this.layer, 'jx_xzly_pointer')
    super.create()
  }

  start() {
    const { side, diameter, seconds } = this.byPrecision(levels)
    this.openRound({ unfinish: 1 })
    const size = this.hScale(diameter)
    this.balls = Array.from({ length: side * side }, (_, i) => {
      const x = this.width / 2 - this.hScale(50) + ((i % side) + 0.5 - side / 2) * 1.5 * size
      const y = this.height / 2 + (Math.floor(i / side) + 0.5 - side / 2) * 1.3 * size
      return this.play.add(this.sprite('jx_xzly_ball', { x, y, width: size, height: size, anchor: 0.5 }))
    })
    this.hidden = LMVHelper.pick(this.balls)
    const large = this.hScale(ABOVE_FINGER.diameter)
    this.shown = this.play.add(this.sprite('jx_xzly_ball', { width: large, height: large, anchor: 0.5 }))
    this.hover(undefined)
    this.play.step(() => this.look())
    const wanted = (at: Point) => this.ballAt(at) === this.hidden
    this.play.release(null, press => this.choose(this.ballAt(press)), { wanted })
    this.addTimeBar(seconds)
  }

  private addTimeBar(seconds: number) {
    const add = (name: string, down: number) => {
      const bar = this.sprite(`jx_xzly_${name}`, { y: this.height / 2 + this.hScale(down), anchor: 0.5 })
      bar.width = this.hScale(bar.naturalWidth / 2)
      bar.height = this.hScale(bar.naturalHeight / 2)
      return this.play.add(bar)
    }
    const frame = add('bg', 0)
    frame.x = this.width / 2 + this.hScale(512 - 40) - frame.width / 2
    const [ground, rest] = [add('blue', 4), add('yellow', 4)]
    ground.x = rest.x = frame.x
    drain(this.play, rest, seconds * 1000, () => this.round.lose(), 'top')
  }

  private ballAt(point: Point) {
    return this.balls.find(ball => ball.at(point, () => true))
  }

  private look() {
    const { pointed } = this.layer.input
    this.hover(pointed && this.ballAt(pointed))
    if (!pointed) return
    const radius = this.shown.height / 2
    this.shown.x = pointed.x
    this.shown.y = Math.max(pointed.y - this.hScale(ABOVE_FINGER.gap) - radius, radius)
  }

  private hover(ball?: Sprite) {
    this.hovered = ball
    const frames = this.frames('jx_xzly_ball')
    for (const one of this.balls) one.frame = frames[PLAIN]
    this.shown.visible = ball !== undefined && this.layer.input.pointer.by === 'finger'
    if (ball) this.shown.frame = ball.frame = frames[ball === this.hidden ? GREEN : HOVERED]
  }

  /** While the menu is open, no ball is highlighted. */
  paused() {
    this.hover(undefined)
  }

  private choose(ball?: Sprite) {
    if (!ball || ball !== this.hovered) return
    if (ball !== this.hidden) return this.round.lose()
    const { details } = this.round
    details.finish++
    details.unfinish--
    details.u_time = Math.max(Math.floor(this.play.now / 1000), 1)
    this.scoreUp(POINTS)
    this.round.win()
  }
}
