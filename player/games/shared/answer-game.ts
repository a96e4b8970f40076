import { type Answer, Feedback, type FeedbackPlace } from '../../core/feedback.ts'
import { LMVGame } from '../../core/game.ts'
import type { Pose } from '../../stage/actor.ts'

/** Each answer gets a tick or a cross and is counted. */
export abstract class AnswerGame extends LMVGame {
  /** Where the tick or the cross appears. */
  protected abstract readonly feedbackAt: FeedbackPlace | Pose
  private feedback!: Feedback
  /** A patient who has won at the highest level is a master until a round is lost or the visit ends. */
  private master = false

  init() {
    this.master = false
  }

  override create() {
    this.feedback = new Feedback(this, this.feedbackAt)
    super.create()
  }

  /** A sixth entry is for patients who have won at level 5. If a table is too short, its last entry counts. */
  override byPrecision<T>(table: readonly T[]) {
    return table[this.master ? 5 : this.precision - 1] ?? table[table.length - 1]
  }

  protected answer(answer: Answer) {
    this.feedback.show(answer)
    this.sound(`${this.id}_${answer}`)
    this.round.details[answer]++
  }

  /** Counts a right answer: one question fewer remains. */
  protected right() {
    this.answer('right')
    this.round.details.remain--
  }

  /** Counts a wrong answer, which loses the round. */
  protected wrong() {
    this.answer('wrong')
    this.round.details.remain--
    this.round.lose()
  }

  override gradeUp() {
    if (this.precision === 5) this.master = true
    super.gradeUp()
  }

  override gradeDown() {
    this.master = false
    super.gradeDown()
  }
}
