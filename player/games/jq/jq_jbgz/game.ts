import { LMVHelper } from '../../../core/helper.ts'
import { type Context, Drawing, Group, type Point } from '../../../stage/actor.ts'
import type { Scope } from '../../../stage/scope.ts'
import { QuestionGame } from '../question-game.ts'
import { corner, scores } from './measures.ts'
import { card, openingOf, slits } from './slits.ts'

/** By precision: pictures behind the slit, and points for a right answer. */
const levels = [
  { hidden: 1, points: 63 },
  { hidden: 1, points: 94 },
  { hidden: 2, points: 125 },
  { hidden: 2, points: 156 },
  { hidden: 3, points: 188 },
]

const PICTURES = 50
const CANDIDATES = 6
const SWEEP = 8000
/** This many right answers in a row win the round, as many wrong ones in all lose it. */
const TARGET = 5

/** Left upper corners of the pictures on the card, in design pixels from the middle line and the top. */
const places = [
  [-462, 204],
  [-187, 204],
  [-462, 450],
  [-187, 450],
]

/** Pictures show only through a slit that sweeps over them; the patient then finds them among six. */
export default class ThroughTheSlit extends QuestionGame {
  private hidden: number[] = []
  private candidates: number[] = []
  private readonly marked = new Set<number>()

  override create() {
    this.stagePicture('jq_jbgz_stage')
    this.background('jq_jbgz_background')
    this.visit.add(this.art('jq_jbgz_top', this.at(...corner)))
    this.panel = this.numbers(scores, { size: 30, weight: 'bold' })
    super.create()
  }

  start() {
    this.begin(TARGET)
  }

  protected ask() {
    const { hidden } = this.byPrecision(levels)
    const pictures = Array.from({ length: PICTURES }, (_, picture) => picture)
    this.candidates = LMVHelper.shuffle(pictures).slice(0, CANDIDATES)
    this.hidden = LMVHelper.shuffle(this.candidates).slice(0, hidden)
    this.sweep()
  }

  private sweep() {
    const view = this.nextView()
    // Places in this group are design pixels, from the middle line.
    const behind = view.add(new Group({ x: this.width / 2, scale: this.height / 768 }))
    behind.add(this.sprite('jq_jbgz_blank', card))
    const free = LMVHelper.shuffle(places)
    this.hidden.forEach((picture, i) => {
      const [x, y] = free[i]
      behind.add(this.sprite(this.picture(picture), { x, y, width: 280, height: 250 }))
    })

    const slit = LMVHelper.pick(slits)
    const place = { ...slit.from }
    const open = () => (behind.clip = openingOf(slit, place))
    open()
    view.tween(place, slit.to, SWEEP, { each: open, done: () => this.showCandidates() })
  }

  private picture(number: number) {
    return this.frames('jq_jbgz_animal')[number]
  }

  private showCandidates() {
    const view = this.nextView()
    view.add(this.art('jq_jbgz_showblank', this.at(-362, 150)))
    this.marked.clear()
    this.candidates.forEach((picture, k) => {
      this.addCandidate(view, picture, this.at(-342 + (k % 3) * 220, 160 + Math.floor(k / 3) * 200))
    })
    const confirm = view.add(this.art('jq_jbgz_sure', this.at(-62, 600)))
    view.press(confirm, () => this.judge(), { room: true })
  }

  private addCandidate(view: Scope, picture: number, place: Point) {
    const [width, height, line] = [this.hScale(220), this.hScale(200), this.hScale(2)]
    const sprite = view.add(this.art(this.picture(picture), { ...place, width, height }))
    const paint = (g: Context) => {
      g.fillStyle = 'rgba(80, 192, 244, 0.25)'
      g.fillRect(0, 0, width, height)
      g.strokeStyle = '#50c0f4'
      g.lineWidth = line
      g.strokeRect(0, 0, width, height)
    }
    const mark = view.add(new Drawing(width, height, paint, { ...place, visible: false }))
    const turn = () => {
      mark.visible = !mark.visible
      if (mark.visible) this.marked.add(picture)
      else this.marked.delete(picture)
    }
    view.press(sprite, turn)
  }

  private judge() {
    const { marked, hidden } = this
    if (marked.size === hidden.length && hidden.every(picture => marked.has(picture))) this.answeredRight()
    else this.answeredWrong()
  }

  private answeredRight() {
    this.sound('jq_jbgz_success')
    this.scoreUp(this.byPrecision(levels).points)
    this.count(true)
    this.panel.write({ right: this.round.details.right, score: this.earned })
    if (this.run < TARGET) return this.ask()
    this.view?.end()
    this.round.win()
  }

  private answeredWrong() {
    const { details } = this.round
    this.sound('jq_jbgz_default')
    this.count(false)
    this.panel.write({ wrong: details.wrong })
    if (details.wrong < TARGET) return this.showAnswer()
    this.view?.end()
    this.round.lose()
  }

  private showAnswer() {
    const view = this.nextView()
    view.add(this.art('jq_jbgz_showAnswer', this.at(-482, 170)))
    const step = 940 / this.hidden.length
    const first = [237, 352, 392][this.hidden.length - 1]
    this.hidden.forEach((picture, e) => {
      view.add(this.art(this.picture(picture), { ...this.at(-first + (e + 0.25) * step, 420), anchor: 0.5 }))
    })
    this.addNext(this.at(-62, 580))
  }
}
