import { LMVHelper } from '../../../core/helper.ts'
import { LMV } from '../../../core/lmv.ts'
import { Group, type Point } from '../../../stage/actor.ts'
import type { Numbers } from '../../../stage/panel.ts'
import { StagePictureGame } from '../../shared/stage-picture.ts'
import { countdown } from '../../shared/time.ts'
import { figures, type Place } from './figures.ts'
import { corner, figure, model, scores } from './measures.ts'
import { pieces, TURN } from './pieces.ts'

/** Seconds of a round at precision 1. */
const SECONDS = 200
/** How many seconds fewer a round has at each further precision. */
const SECONDS_LESS = 20
const POINTS = 100
/** How far from its place, across and down, a piece may be dropped, in design pixels. */
const NEAR = 10

/** A finger's tap: less than `wanders` layer pixels long, less than `beside` design pixels from the button's middle. */
const TAP = { wanders: 10, beside: 45 }

const far = (a: Point, b: Point) => Math.hypot(a.x - b.x, a.y - b.y)

interface Part {
  whole: Group
  turns: number
  places: Place[]
}

/** Seven pieces fill a figure. */
export default class Tangram extends StagePictureGame {
  private panel!: Numbers<keyof typeof scores>
  /** The index of the round's figure, which never comes twice in a row. */
  private shown = -1
  private parts: Part[] = []
  private placed = 0

  override create() {
    this.stagePicture('jq_qqb_background', this.designWidth * 1.9)
    this.visit.add(this.art('jq_qqb_top', this.at(...corner)))
    this.panel = this.numbers(scores, { size: 30, weight: 'bold' })
    super.create()
  }

  start() {
    const { game_precision: level } = LMV
    const round = this.openRound({ remain: pieces.length })
    this.placed = 0
    this.panel.write({ level, score: 0 })
    this.shown = LMVHelper.pick(figures.map((_, k) => k).filter(k => k !== this.shown))
    this.addFigure()
    this.parts = figures[this.shown].map((places, i) => this.addPart(i, places))
    countdown(
      round,
      SECONDS - SECONDS_LESS * (level - 1),
      time => this.panel.write({ time }),
      () => round.lose(),
    )
  }

  private addFigure() {
    const outline = this.layer.files.frame(`jq_qqb_geometry${this.shown + 1}`)
    this.round.add(this.art(outline, { ...this.at(figure.x, figure.y), anchor: 0.5 }))
    const small = { width: this.hScale(outline.width / 5), height: this.hScale(outline.height / 5) }
    this.round.add(this.art(outline, { ...this.at(model.x, model.y), ...small, anchor: 0.5 }))
  }

  private addPart(i: number, places: Place[]): Part {
    const { start, angle, pivot } = pieces[i]
    const whole = this.round.add(new Group({ ...this.fromLeft(...start), angle }))
    const [anchorX, anchorY] = pivot
    whole.add(this.art(`jq_qqb_type${i + 1}`, { anchorX, anchorY, onlyWhereOpaque: true }))
    const button = whole.add(this.art('jq_qqb_button', { anchor: 0.5, onlyWhereOpaque: true }))
    const part = { whole, turns: 0, places }
    // A finger is larger than the button: it may tap beside it.
    const isTap = (from: Point, to: Point) => far(from, to) < TAP.wanders && far(whole, to) < this.hScale(TAP.beside)
    let from: Point
    this.round.drag(whole, {
      anyButton: true,
      within: { left: 0, top: 0, right: this.width, bottom: this.height },
      start: ({ x, y }) => {
        from = { x, y }
        whole.toFront()
      },
      drop: to => (to.by === 'finger' && isTap(from, to) ? this.turn(part) : this.check()),
    })
    this.round.press(button, () => this.turn(part), { by: 'mouse', each: true })
    return part
  }

  private turn(part: Part) {
    this.sound('jq_qqb_rotate')
    part.whole.angle += TURN
    part.turns = (part.turns + 1) % 8
    this.check()
  }

  /** Pieces that are turned rightly glide into places nearby. If they are moved away again, their points are lost. */
  private check() {
    const before = this.placed
    this.placed = this.parts.filter(part => this.settle(part)).length
    this.scoreUp(POINTS * (this.placed - before))
    this.panel.write({ score: POINTS * this.placed })
    if (this.placed > before) this.sound('jq_qqb_right')
    const { details } = this.round
    details.right = this.placed
    details.remain = pieces.length - this.placed
    if (!details.remain) this.round.win()
  }

  private settle({ whole, turns, places }: Part) {
    const near = Math.max(this.hScale(NEAR), this.layer.input.pointer.by === 'finger' ? NEAR : 0)
    for (const place of places) {
      const { x, y } = this.fromLeft(place.x, place.y)
      if (place.turns !== turns || Math.abs(whole.x - x) > near || Math.abs(whole.y - y) > near) continue
      this.round.tween(whole, { x, y }, 100)
      return true
    }
    return false
  }
}
