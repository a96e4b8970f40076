import { type Answer, Feedback, type FeedbackPlace } from '../../core/feedback.ts'
import type { Pose } from '../../stage/actor.ts'
import type { Scope } from '../../stage/scope.ts'
import { StereoGame } from './stereo.ts'

const PASSED_TO_WIN = 8
const MISSED_TO_LOSE = 3

/** A round has at most ten trials: the eighth that is passed wins it, the third that is missed loses it. */
export abstract class TenTrials extends StereoGame {
  protected abstract readonly points: Record<Answer, number>
  protected readonly answersPerTrial: number = 1
  /** Its presses and timers end with `endTrial`, its pictures when the next trial begins. */
  protected trial!: Scope
  private passed = 0
  private missed = 0
  private feedback?: Feedback

  /** Puts something to find on the stage. */
  protected abstract layOut(): void

  /** Where a tick or a cross appears, if any does. */
  protected get feedbackAt(): FeedbackPlace | Pose | undefined {
    return 'top'
  }

  override create() {
    if (this.feedbackAt) this.feedback = new Feedback(this, this.feedbackAt)
    super.create()
  }

  start() {
    this.openRound({ target: PASSED_TO_WIN * this.answersPerTrial })
    this.passed = this.missed = 0
    this.nextTrial()
  }

  private nextTrial() {
    this.trial?.end()
    this.trial = this.round.part()
    this.layOut()
  }

  protected answer(kind: Answer) {
    this.round.details[kind]++
    this.scoreUp(this.points[kind])
    this.feedback?.show(kind)
    this.sound(`${this.id}_${kind}`)
  }

  /** Goes on after a `pause` in milliseconds, in which no answer counts. */
  protected endTrial(as: Answer, pause = 0) {
    this.trial.close()
    if (as === 'right') this.passed++
    else this.missed++
    this.round.after(pause, () => {
      if (this.missed === MISSED_TO_LOSE) this.round.lose()
      else if (this.passed === PASSED_TO_WIN) this.round.win()
      else this.nextTrial()
    })
  }
}
