import { LMVGame } from '../../../core/game.ts'
import { LMVHelper } from '../../../core/helper.ts'
import { LMV } from '../../../core/lmv.ts'
import type { Sprite } from '../../../stage/actor.ts'
import type { Scope } from '../../../stage/scope.ts'
import { Dot, dropPicture, joinDots, lines } from '../../shared/joined-dots/dots.ts'
import { endsOf, joins, type Segment, same, segmentsOf } from '../../shared/joined-dots/lines.ts'
import { addPen } from '../../shared/pen.ts'
import { pictures } from './pictures.ts'

/** Points for each line that is drawn, by precision. */
const points = [18, 21, 25, 29, 33]
const POINTS_LOST = 2
/** In design pixels: the dots' size at precision 1, and how much smaller they are at each higher precision. */
const DOT = LMV.touchDevice ? { size: 30, step: 3 } : { size: 18, step: 2 }
const PICTURE = 400
const LINE = 5
const RIM = '#3b2a52'
const TIME_LIMIT = 240_000
/** Milliseconds for which the finished picture shows. */
const REWARD = 4000

/** Two dots at a time flash and are joined, until their lines make a picture. */
export default class DotPictures extends LMVGame {
  /** Numbers of the pictures that are still to come before any comes again. */
  private bag: number[] = []
  private picture!: number
  private segments: Segment[] = []
  private pen!: Sprite
  private dots: Dot[] = []
  private joined: Segment[] = []
  private flash!: Scope

  override create() {
    // The pen is drawn a little above the mouse and to its right, which leaves small dots in sight.
    this.pen = addPen(this.layer, 'jx_lx_pointer', { point: [2, 6], showsPress: false })
    super.create()
  }

  start() {
    if (!this.bag.length) this.bag = LMVHelper.shuffle(pictures.map((_, i) => i))
    this.picture = this.bag.pop()!
    this.segments = segmentsOf(pictures[this.picture].lines)
    const round = this.openRound({ remain: this.segments.length })
    this.joined = []
    this.dots = endsOf(this.segments).map(point => this.dot(point))

    const pulled = joinDots(this.play, this.dots, { anyButton: true, join: (from, to) => this.join(from, to) })
    const width = this.hScale(LINE)
    this.play.add(lines(this.joined, { width, colour: '#00ccff', rim: RIM }))
    this.play.add(lines(pulled, { width, colour: '#7bf3ff', rim: RIM }))
    for (const dot of this.dots) this.play.add(dot)
    // The pen is pressed down as long as it pulls a line.
    this.round.step(() => (this.pen.frame = this.frames('jx_lx_pointer')[pulled.length]))
    this.flashNext()
    this.play.after(TIME_LIMIT, () => round.lose())
  }

  private dot(point: Segment[0]) {
    const side = this.hScale(PICTURE)
    const cell = side / pictures[this.picture].grid
    const place = {
      x: (this.width - side) / 2 + (point.x + 0.5) * cell,
      y: (this.height - side) / 2 + (point.y + 0.5) * cell,
    }
    const size = this.hScale(DOT.size - (this.precision - 1) * DOT.step)
    const picture = this.sprite('jx_lx_ball', { width: size, height: size, anchor: 0.5 })
    // Dots get smaller with each precision, but the room in which a finger hits them stays the same.
    return new Dot(point, place, LMV.touchDevice ? this.hScale(DOT.size) : size, [picture])
  }

  private get next() {
    return this.segments[this.joined.length]
  }

  private flashNext() {
    const frames = this.frames('jx_lx_ball')
    this.flash = this.play.part()
    for (const { point, pictures } of this.dots) {
      if (!this.next.some(end => same(end, point))) continue
      this.flash.animate(pictures[0], frames, 15, { loop: true })
      this.flash.onEnd(() => (pictures[0].frame = frames[0]))
    }
  }

  private join(from: Dot, to?: Dot) {
    const { details } = this.round
    if (!to || !joins(this.next, from.point, to.point)) {
      if (to) this.scoreDown(POINTS_LOST)
      details.wrong++
      return this.sound('jx_lx_wrong')
    }
    this.scoreUp(this.byPrecision(points))
    details.right++
    details.remain--
    this.sound('jx_lx_right')
    this.flash.end()
    this.joined.push([from, to])
    if (this.next) this.flashNext()
    else this.reward()
  }

  private reward() {
    this.play.end()
    const side = this.hScale(PICTURE)
    const middle = { x: this.width / 2, y: this.height / 2, anchor: 0.5 }
    const picture = this.sprite(this.frames('jx_lx_photos')[this.picture], { ...middle, width: side, height: side })
    dropPicture(this.round, picture)
    this.round.after(REWARD, () => {
      picture.remove()
      this.round.win()
    })
  }
}
