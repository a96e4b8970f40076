import { LMVHelper } from '../../../core/helper.ts'
import { LMV } from '../../../core/lmv.ts'
import type { Sprite } from '../../../stage/actor.ts'
import type { Scope } from '../../../stage/scope.ts'
import { passBy } from '../../shared/notice.ts'
import { QuestionGame } from '../question-game.ts'
import { corner, hats, scores } from './measures.ts'

/** By precision: how often two hats change places before the patient chooses one. */
const moveTime = [2, 4, 6, 8, 10]
/** Points for the right hat, by precision. */
const scoreAdd = [62, 93, 123, 154, 185]
/** Points that a wrong hat costs. */
const scoreSub = 30

/** This many right answers in a row win the round, and as many wrong ones in a row lose it. */
const TARGET = 3

/** Milliseconds that two hats take to change places. */
const speed = 300
/** Milliseconds from one swap to the next. */
const SWAP = 600
/** Milliseconds after which a patient who doesn't choose is reminded. */
const REMINDER = 15_000

/** In degrees: a hat tips over to the left to show what is beneath it. */
const OPEN = -60

/** A ball under one of three hats that change places. */
export default class UnderTheHat extends QuestionGame {
  private ball!: Sprite
  private hats: Sprite[] = []
  private holder!: Sprite
  private canPick = false
  private wrongInARow = 0

  override create() {
    const stage = this.stagePicture('jq_mzyd_stage')
    stage.y = this.height - stage.height
    this.background('jq_mzyd_background')
    this.visit.add(this.art('jq_mzyd_top', this.at(...corner)))
    this.panel = this.numbers(scores, { size: 30 })
    this.ball = this.visit.add(this.art('jq_mzyd_ball', { anchorX: 0.5, anchorY: -0.2 }))
    this.hats = hats.map(([across, down]) =>
      this.visit.add(this.art('jq_mzyd_hat', { ...this.at(across, down), anchorY: 1 })),
    )
    for (const hat of this.hats) this.visit.press(hat, () => this.pick(hat), { each: true })
    super.create()
  }

  start() {
    this.canPick = false
    this.wrongInARow = 0
    this.begin(TARGET)
  }

  protected ask() {
    const view = this.nextView()
    this.holder = LMVHelper.pick(this.hats)
    const { centerX: x, centerY: y } = this.holder
    Object.assign(this.ball, { x: x - this.hScale(150), y: y + this.hScale(100) })
    view.tween(this.ball, { x, y }, 500)
    this.open(view, this.holder, () => this.close(view, this.holder, 200, () => this.mix(view)))
  }

  private open(view: Scope, hat: Sprite, done?: () => void) {
    view.tween(hat, { angle: OPEN, y: hat.y - this.hScale(60) }, 500, { done })
  }

  private close(view: Scope, hat: Sprite, ms: number, done?: () => void) {
    view.tween(hat, { angle: 0, y: hat.y + this.hScale(60) }, ms, { done })
  }

  private mix(view: Scope) {
    const times = this.byPrecision(moveTime)
    view.every(SWAP, () => this.swap(view), times)
    view.after(times * SWAP + speed, () => this.listen())
  }

  private swap(view: Scope) {
    const [one, other] = LMVHelper.shuffle(this.hats)
    for (const [hat, { x, y, left, bottom }] of [
      [one, other],
      [other, one],
    ]) {
      view.tween(hat, { x, y }, speed)
      if (hat === this.holder) {
        view.tween(this.ball, { x: left + this.hScale(75), y: bottom - this.hScale(100) }, speed)
      }
    }
    this.sound('jq_mzyd_change')
  }

  /** A patient who doesn't choose is reminded once; meanwhile no hat can be chosen. */
  private listen() {
    this.canPick = true
    this.view!.after(REMINDER, () => {
      this.canPick = false
      const gone = () => {
        this.canPick = true
      }
      passBy(this.view!, this.art('jq_mzyd_board', { anchor: 0.5 }), { gone })
    })
  }

  private pick(hat: Sprite) {
    if (!this.canPick) return
    this.canPick = false
    const view = this.nextView()
    this.open(view, hat)
    view.after(1000, () => this.close(view, hat, 300, () => this.judge(hat === this.holder)))
  }

  private judge(isRight: boolean) {
    this.count(isRight)
    const { details } = this.round
    if (isRight) {
      this.wrongInARow = 0
      this.scoreUp(this.byPrecision(scoreAdd))
      this.sound('jq_mzyd_correct')
    } else {
      this.wrongInARow++
      this.addNext({ x: this.width / 2, y: this.height - this.hScale(150), anchor: 0.5 })
      this.sound('jq_mzyd_error')
      // If the round has no more than `scoreSub` points, its score falls to 0, but the session's score stays as it is.
      if (this.earned > scoreSub) this.scoreDown(scoreSub)
      else LMV.game_grade_score = 0
    }
    this.panel.write({ right: details.right, wrong: details.wrong, score: this.earned })
    if (this.run === TARGET) this.round.win()
    else if (this.wrongInARow === TARGET) this.round.lose()
    else if (isRight) this.view!.after(2000, () => this.ask())
  }
}
