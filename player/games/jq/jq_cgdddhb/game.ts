import { LMVHelper } from '../../../core/helper.ts'
import { type Point, Sprite } from '../../../stage/actor.ts'
import { besideFinger } from '../../../stage/finger.ts'
import type { Numbers } from '../../../stage/panel.ts'
import { StagePictureGame } from '../../shared/stage-picture.ts'
import { drain } from '../../shared/time.ts'
import { penColours } from './info.ts'
import { cars, corner, scores, timeBar } from './measures.ts'

/** By precision. */
const levels = [
  { pens: 8, seconds: 28 },
  { pens: 11, seconds: 25 },
  { pens: 11, seconds: 28 },
  { pens: 13, seconds: 28 },
  { pens: 18, seconds: 25 },
]

const POINTS = 13
/** Degrees by which a pen turns to one side when it's pointed at, and to the other when the pointer leaves it. */
const TURN = 3

interface Pen {
  picture: Sprite
  /** An invisible copy that is pointed at in place of the picture, which turns away from under the pointer. */
  place: Sprite
  /** In degrees, before the pointer has turned the pen. */
  angle: number
}

/** Pens lie crossed in a heap; the one on top is always the next to be taken. */
export default class PenOnTop extends StagePictureGame {
  private panel!: Numbers<keyof typeof scores>
  private bar!: Sprite
  /** Pens that are left, the one on top last. */
  private pens: Pen[] = []
  private pointed?: Pen
  private pressed?: Pen

  override create() {
    this.stagePicture('jq_cgdddhb_stage')
    this.background('jq_cgdddhb_bg')
    this.visit.add(this.art('jq_cgdddhb_top', this.at(...corner)))
    this.bar = this.visit.add(this.art('jq_cgdddhb_bar', this.at(...timeBar.corner)))
    for (const [across, down] of cars) {
      const car = this.visit.add(this.art('jq_cgdddhb_car', this.at(across, down)))
      this.visit.animate(car, this.frames('jq_cgdddhb_car'), 20, { loop: true })
    }
    this.panel = this.numbers(scores, { size: 30 })
    super.create()
  }

  start() {
    const { pens, seconds } = this.byPrecision(levels)
    this.openRound({ target: pens })
    this.panel.write({ level: this.precision, score: 0 })
    this.pointed = undefined
    this.pens = Array.from({ length: pens }, (_, i) => this.addPen(i, 360 / pens))
    this.play.step(() => this.point())
    const wanted = (at: Point) => this.penAt(at) === this.pens.at(-1)
    this.play.press(null, at => this.press(at), { wanted })
    this.play.release(null, at => this.letGo(at), { wanted })
    drain(this.play, this.bar, seconds * 1000, () => this.round.lose())
  }

  /** No two pens point the same way: each has a `sector` of the circle to itself, in degrees. */
  private addPen(i: number, sector: number): Pen {
    const angle = (i - 1) * sector + LMVHelper.rnd(sector / 2, sector)
    const pose = { ...this.at(LMVHelper.rnd(-60, 50), LMVHelper.rnd(354, 414)), angle, anchor: 0.5 }
    const picture = this.play.add(this.art(`jq_cgdddhb_pen_${LMVHelper.rnd(0, penColours.length - 1)}`, pose))
    const { frame, scaleX, scaleY } = picture
    const place = this.play.add(new Sprite(frame, { ...pose, scaleX, scaleY, alpha: 0, onlyWhereOpaque: true }))
    return { picture, place, angle }
  }

  /** Fingers are wider than pens, so one that comes down right beside the pen on top means that pen. */
  private penAt(point: Point) {
    const top = this.pens.at(-1)!
    if (besideFinger(this.layer, point, [top.place])) return top
    return [...this.pens].reverse().find(({ place }) => place.at(point, () => true))
  }

  private press(at: Point) {
    this.pressed = this.penAt(at)
    if (this.pressed) this.turn(this.pressed, TURN)
  }

  /** A pointer that slides off the pressed pen takes none. */
  private letGo(at: Point) {
    const { pressed } = this
    this.pressed = undefined
    if (!pressed) return
    this.turn(pressed, -TURN)
    if (this.penAt(at) === pressed) this.take(pressed)
  }

  private turn({ picture, angle }: Pen, by: number) {
    this.play.tween(picture, { angle: angle + by }, 50)
  }

  private point() {
    const { input } = this.layer
    const pen = input.pointed && this.penAt(input.pointed)
    if (pen === this.pointed) return
    if (this.pointed) this.leave(this.pointed)
    if (pen) this.turn(pen, TURN)
    this.pointed = pen
  }

  private leave(pen: Pen) {
    this.turn(pen, -TURN)
    pen.place.angle = pen.angle - TURN
  }

  private take(pen: Pen) {
    const { details } = this.round
    if (pen !== this.pens.at(-1)) {
      details.wrong++
      return
    }
    this.pens.pop()
    pen.picture.remove()
    pen.place.remove()
    details.right++
    this.scoreUp(POINTS)
    this.panel.write({ score: this.earned })
    this.sound('jq_cgdddhb_click')
    if (!this.pens.length) this.round.win()
  }
}
