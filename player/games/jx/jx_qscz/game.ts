import { LMVGame } from '../../../core/game.ts'
import { LMVHelper } from '../../../core/helper.ts'
import { type Context, Drawing, Group, type Point } from '../../../stage/actor.ts'
import { painted } from '../../../stage/frame.ts'
import { followFinger } from '../../shared/follow-finger.ts'
import { mazes, plan } from './mazes.ts'
import { pull } from './rope.ts'

/** A unit of the mazes in design pixels. */
const UNIT = 1.5
/** How far the round spot and the squares reach from their middles, in the maze's units. */
const ZONE = 10
/** How many points the rope has on a layer 768 high. */
const ROPE = 75
/** Layer pixels from one point of the rope to the next. */
const APART = 5
/** In design pixels: when the pointer jumps farther, the rope waits until it comes back. */
const LONGEST_JUMP = 250
/** How near to the round spot a finger must come down to take up the rope, in design pixels. */
const FINGERTIP = 50
const MOST_TOUCHES = 5
const POINTS = 150

/** A rope is led through a maze. It follows the pointer, and none of it may touch a wall. */
export default class RopeMaze extends LMVGame {
  /** The maze with all that is in it; places are counted from its corner. */
  private field!: Group
  private maze!: ReturnType<typeof plan>
  /** From the head on; empty while there is no rope. */
  private rope: Point[] = []
  /** Where a finger leads the rope. The finger itself stays beside that point, so that it doesn't cover the maze. */
  private led!: Point

  private get zone() {
    return UNIT * this.hScale(ZONE)
  }

  start() {
    const round = this.openRound()
    const index = this.precision < 5 ? 2 * this.precision - LMVHelper.rnd(1, 2) : LMVHelper.rnd(8, 13)
    this.maze = plan(mazes[index], units => this.hScale(UNIT * units))
    this.rope = []
    this.build()
    this.hearFinger()
    round.step(() => this.lead())
  }

  /** The point on the layer that the rope follows. */
  private get hand() {
    const { pointer } = this.layer.input
    return pointer.by === 'mouse' ? pointer : this.led
  }

  private hearFinger() {
    const { round, field } = this
    const { start } = this.maze
    // Where the finger leads the rope. It begins off the layer: the finger has to come down near the round spot first.
    const led = { x: -this.width, y: -this.height }
    this.led = led
    const hold = (isHeld: boolean, at: Point) => {
      const isAtStart = distance(field.toOwn(at), start) <= this.hScale(FINGERTIP)
      const head = this.rope.at(0) ?? (isAtStart ? start : undefined)
      if (isHeld && head) Object.assign(led, { x: field.x + head.x, y: field.y + head.y })
    }
    followFinger(round, led, { move: to => Object.assign(led, to), hold })
  }

  private build() {
    const { walls } = this.maze
    const left = Math.min(...walls.map(wall => wall.left))
    const right = Math.max(...walls.map(wall => wall.right))
    const top = Math.min(...walls.map(wall => wall.top))
    const bottom = Math.max(...walls.map(wall => wall.bottom))
    const corner = { x: (this.width - left - right) / 2, y: (this.height - top - bottom) / 2 }
    this.field = this.round.add(new Group(corner))

    const margin = this.hScale(10)
    const picture = painted(right + 2 * margin, bottom + 2 * margin, g => {
      g.translate(margin, margin)
      this.paintMaze(g)
    })
    this.field.add(this.sprite(picture, { x: -margin, y: -margin }))
    this.field.add(new Drawing(right, bottom, g => this.paintRope(g)))
  }

  private paintMaze(g: Context) {
    const { walls, start, ends } = this.maze
    const { zone } = this
    const shapes = new Path2D()
    for (const { left, right, top, bottom } of walls) shapes.rect(left, top, right - left, bottom - top)
    for (const { x, y } of ends) shapes.rect(x - zone, y - zone, 2 * zone, 2 * zone)
    shapes.moveTo(start.x + zone, start.y)
    shapes.arc(start.x, start.y, zone, 0, 2 * Math.PI)
    this.line(g, shapes, '#660066', 1)
    g.fillStyle = '#660066'
    g.fill(shapes)
  }

  private paintRope(g: Context) {
    const line = new Path2D()
    for (const { x, y } of this.rope) line.lineTo(x, y)
    this.line(g, line, '#006600', 2)
  }

  /** A white rim sets the dark colours off from dark patterns. */
  private line(g: Context, path: Path2D, colour: string, width: number) {
    g.lineJoin = g.lineCap = 'round'
    for (const [stroke, design] of [
      ['#ffffff', width + 4],
      [colour, width],
    ] as const) {
      g.strokeStyle = stroke
      g.lineWidth = Math.max(this.hScale(design), 1)
      g.stroke(path)
    }
  }

  private lead() {
    const { start, walls, ends } = this.maze
    const pointer = this.field.toOwn(this.hand)
    const { zone } = this
    if (!this.rope.length) {
      if (distance(pointer, start) > zone) return
      this.rope = Array.from({ length: this.hScale(ROPE) }, () => ({ ...pointer }))
      this.burst(pointer, 'jx_qscz_start')
    }
    if (distance(pointer, this.rope[0]) > this.hScale(LONGEST_JUMP)) return
    const touched = pull(this.rope, pointer, APART, ({ x, y }) =>
      walls.some(({ left, right, top, bottom }) => x >= left && x <= right && y >= top && y <= bottom),
    )
    if (touched) this.touch(touched)
    else if (ends.some(({ x, y }) => Math.abs(pointer.x - x) <= zone && Math.abs(pointer.y - y) <= zone)) {
      this.arrive(pointer)
    }
  }

  private touch(at: Point) {
    const { details } = this.round
    this.burst(at, 'jx_qscz_hit')
    this.rope = []
    details.wrong++
    if (details.wrong === MOST_TOUCHES) this.round.lose()
  }

  private arrive(at: Point) {
    this.burst(at, 'jx_qscz_end')
    this.rope = []
    // The next maze may begin right here: its rope waits until the pointer moves.
    Object.assign(this.hand, { x: 0, y: 0 })
    this.scoreUp(POINTS * this.precision)
    this.round.details.right++
    this.round.win()
  }

  private burst({ x, y }: Point, sound: string) {
    const frames = this.layer.files.series('jx_qscz_boom')
    const size = this.hScale(70)
    const burst = this.field.add(this.sprite(frames[0], { x, y, anchor: 0.5, width: size, height: size }))
    this.visit.animate(burst, frames, 30, { done: () => burst.remove() })
    this.sound(sound)
  }
}

const distance = (a: Point, b: Point) => Math.hypot(a.x - b.x, a.y - b.y)
