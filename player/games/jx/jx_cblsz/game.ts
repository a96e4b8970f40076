import { LMVGame } from '../../../core/game.ts'
import { LMVHelper } from '../../../core/helper.ts'
import { Group, Label, type Point, type Sprite } from '../../../stage/actor.ts'
import { besideFinger } from '../../../stage/finger.ts'
import { type Frame, painted } from '../../../stage/frame.ts'
import type { Run } from '../../../stage/scope.ts'
import { brush } from '../../../stage/stills.ts'
import { addPen } from '../../shared/pen.ts'

/** By precision: how many dots there are, and their size in design pixels. */
const levels = [
  { count: 10, size: 30 },
  { count: 15, size: 28 },
  { count: 20, size: 26 },
  { count: 25, size: 24 },
  { count: 30, size: 22 },
]

/** In layer pixels: nobody could read the number on a smaller dot. */
const SMALLEST = 17

const CELL = { width: 75, height: 65 }
/** Share of the layer in which the dots lie. */
const SPREAD = 0.8
const LINE = 5
const TIME_LIMIT = 240_000
const POINTS = 19

interface Dot {
  sprite: Sprite
  label: Label
}

/** One stroke through all dots in their order. Whoever lifts the pen or meets a wrong dot begins again. */
export default class OneStroke extends LMVGame {
  /** In the order of their numbers. */
  private dots: Dot[] = []
  private flashing?: Run
  private reached = 0
  private isDrawing = false
  /** A stroke has begun. Lifting the pen doesn't end it, unless the pointer then moves before the next press. */
  private isBegun = false
  /** Where the pointer was on the last step. */
  private last!: Point
  private clock!: Run

  /** The stroke lies over the dots and beneath their numbers. */
  private line!: Frame
  private colour = ''

  override create() {
    addPen(this.layer, 'jx_cblsz_pen', { point: [0, 0], anchorY: 1 })
    super.create()
  }

  start() {
    const { count } = this.byPrecision(levels)
    this.openRound({ remain: count })
    this.layOut(count)
    this.reset()
    this.last = { ...this.layer.input.pointer }
    this.play.press(null, () => this.begin(), { anyButton: true, each: true })
    this.play.release(null, () => this.lift(), { anyButton: true, always: true })
    this.play.step(() => this.follow())
    this.play.every(30, () => {
      this.colour = `#${LMVHelper.rnd(0, 0xffffff).toString(16).padStart(6, '0')}`
    })
    this.clock = this.play.after(TIME_LIMIT, () => this.round.lose())
  }

  /** Numbers climb from the top left corner to the bottom right one, or the other way. */
  private layOut(count: number) {
    const [width, height] = [this.hScale(CELL.width), this.hScale(CELL.height)]
    const columns = Math.round((SPREAD * this.width) / width)
    const rows = Math.round((SPREAD * this.height) / height)
    const cells = Array.from({ length: columns * rows }, (_, i) => ({
      column: i % columns,
      row: Math.floor(i / columns),
    }))
    const direction = LMVHelper.pick([1, -1])
    const chosen = LMVHelper.shuffle(cells)
      .slice(0, count)
      .sort((a, b) => direction * (a.column + a.row - b.column - b.row))
    const places = chosen.map(({ column, row }) => ({
      x: this.width / 2 + (column + 0.5 - columns / 2) * width,
      y: this.height / 2 + (row + 0.5 - rows / 2) * height,
    }))

    const beneath = this.play.add(new Group())
    this.line = painted(this.width, this.height, () => {})
    const g = brush(this.line)
    g.lineCap = g.lineJoin = 'round'
    g.lineWidth = g.shadowBlur = this.hScale(LINE)
    this.play.add(this.sprite(this.line))
    this.dots = places.map((place, i) => this.addDot(place, i + 1, beneath))
  }

  private addDot(place: Point, number: number, beneath: Group): Dot {
    const { size } = this.byPrecision(levels)
    const side = Math.max(this.hScale(size), SMALLEST)
    const type = { size: Math.round(side / 1.7), colour: '#000', weight: 'normal' } as const
    return {
      sprite: beneath.add(this.sprite('jx_cblsz_ball', { ...place, width: side, height: side, anchor: 0.5 })),
      label: this.play.add(new Label(number, type, { ...place, anchor: 0.5 })),
    }
  }

  private begin() {
    // Notes where the pointer is now, or a line would lead there from where it was last.
    this.follow()
    this.isDrawing = this.isBegun = true
    this.round.details.wrong++
  }

  private lift() {
    // Since the last step a quick hand may have met the dot that completes the stroke.
    this.follow()
    this.isDrawing = false
  }

  private follow() {
    const { x, y } = this.layer.input.pointer
    const { last } = this
    if (x === last.x && y === last.y) return
    this.last = { x, y }
    if (this.reached === this.dots.length) return
    if (this.isDrawing) this.draw(last, this.last)
    else if (this.isBegun) this.reset()
  }

  private draw(from: Point, to: Point) {
    const g = brush(this.line)
    g.strokeStyle = g.shadowColor = this.colour
    g.beginPath()
    g.moveTo(from.x, from.y)
    g.lineTo(to.x, to.y)
    g.stroke()
    // Looks for dots all along the line, since a fast pen leaps over some.
    const { width } = this.dots[0].sprite
    const steps = Math.ceil((2 * Math.hypot(to.x - from.x, to.y - from.y)) / width)
    for (let step = 0; step <= steps && this.isDrawing; step++) {
      const share = step / steps
      this.meet({ x: from.x + (to.x - from.x) * share, y: from.y + (to.y - from.y) * share })
    }
  }

  private meet(point: Point) {
    const next = this.dots[this.reached]
    if (next.sprite.at(point, () => true) || besideFinger(this.layer, point, [next.sprite])) this.reach(next)
    else if (this.dots.some(({ sprite }) => sprite.at(point, () => true))) this.reset()
  }

  private reach({ sprite, label }: Dot) {
    const { details } = this.round
    this.reached++
    // The report tells of the best attempt.
    if (this.reached > details.right) {
      details.right = this.reached
      details.remain = this.dots.length - this.reached
    }
    this.sound('jx_cblsz_boomMp3')
    sprite.visible = label.visible = false
    this.burst(sprite)
    this.flashNext()
    if (this.reached < this.dots.length) return
    this.isDrawing = false
    this.clock.stop()
    this.play.after(600, () => this.finish())
  }

  private burst({ x, top }: Sprite) {
    const size = this.hScale(200)
    const pose = { x, y: top, width: size, height: size, anchorX: 0.5, anchorY: 0.4 }
    const stars = this.play.add(this.sprite('jx_cblsz_boom', pose))
    this.play.animate(stars, this.frames('jx_cblsz_boom'), 30, { done: () => stars.remove() })
  }

  private flashNext() {
    this.flashing?.stop()
    const next = this.dots[this.reached]
    if (next) this.flashing = this.play.animate(next.sprite, this.frames('jx_cblsz_ball'), 60, { loop: true })
  }

  /** Brings back all dots. The pen must be put down anew. */
  private reset() {
    this.isDrawing = this.isBegun = false
    this.reached = 0
    brush(this.line).clearRect(0, 0, this.width, this.height)
    for (const { sprite, label } of this.dots) {
      sprite.visible = label.visible = true
      sprite.frame = this.frames('jx_cblsz_ball')[0]
    }
    this.flashNext()
  }

  private finish() {
    // `begin` counts each stroke as wrong, but this one has joined all dots.
    this.round.details.wrong--
    this.scoreUp(POINTS * this.dots.length)
    this.round.win()
  }
}
